namespace Tessaroon.Client;

/// <summary>Counts down to the end of a titan's time. Once that has come it shows its child "Over", if it has one.</summary>
public sealed class TitanClock : Component
{
    [Child("Chip")] private readonly SceneObject chip = null!;
    [Child("Chip/Text")] private readonly Text Text_Time = null!;
    [Child("Before", Optional = true)] private readonly SceneObject? before = null;
    [Child("Over", Optional = true)] private readonly SceneObject? over = null;

    private int m_EndTime;

    /// <param name="endTime">Unix milliseconds.</param>
    public void Show(long endTime)
    {
        m_EndTime = (int)(endTime / 1000);
        SetEndTime();
    }

    protected override void OnFrame()
    {
        if (m_EndTime > 0 && RunTimer.ClocksAreDue) SetEndTime();
    }

    private void SetEndTime()
    {
        var left = m_EndTime - PlayerInfoModel.Instance.CurrentTimestamp;
        chip.Active = left > 0;
        before?.Active = left > 0;
        over?.Active = left <= 0;
        if (left > 0) Text_Time.Value = TimeHelper.ToTimeText4(left);
    }
}
