namespace Tessaroon.Client;

/// <summary>A badge that shows while something waits under its key. With a key from its template it registers by itself.</summary>
public sealed class RedDot : Component
{
    public Text? Text_Num;
    public int pointType;

    private bool isDriven;

    /// <summary>Sets the key without registering.</summary>
    public void SetData(int key)
    {
        pointType = key;
        isDriven = true;
    }

    [Uncalled]
    public void RefreshPoint() => RefreshPoint(RedDotManager.Instance.GetPoint(pointType));

    public void RefreshPoint(int count)
    {
        Text_Num?.Value = count > RedDotManager.Cap ? "99+" : $"{count}";
        if (pointType != RedDotType.QuestsMapVureRev || !WindowManager.IsOpen(WindowType.Window_QuestInfo)) Show(count > 0);
    }

    public void RefreshBuildingPoint(HomeBuildingData building) =>
        RefreshPointAppointment(RedDotManager.Instance.GetPoint(pointType), building.heroId);

    /// <summary>A building that has its hero needs no reminder.</summary>
    public void RefreshPointAppointment(int count, long appointedHeroId) =>
        Show(pointType != RedDotType.QuestsMapVureRev && appointedHeroId == 0 && count > 0);

    protected override void OnAwake()
    {
        if (pointType != 0 && !isDriven) RedDotManager.Instance.AddPoint(pointType, this);
    }

    private void Show(bool shown)
    {
        isDriven = true;
        if (this.IsAlive) SceneObject.Active = shown;
    }
}
