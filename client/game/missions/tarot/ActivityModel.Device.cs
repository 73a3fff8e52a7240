namespace Tessaroon.Client;

// What the tarot keeps on the device for one day: a choice that is not sent yet, and the gems that the bar has already shown.
public sealed partial class ActivityModel
{
    public const int Deselect = 0, Select = 1;

    private const int Day = 86400;
    private const string ChoiceKey = "TarotSelectReward", ChoiceTimeKey = "TarotSelectRewardTime";
    private const string ChoiceActivityKey = "TarotSelectRewardActivitySn";
    private const string GemsKey = "TarotLastDiamond", GemsTimeKey = "TarotSetLastDiamondTime";

    private List<int>? selectRewardList;

    public List<int> GetSelectRewardList() => selectRewardList ??=
    [
        .. Settings.GetText(Own(ChoiceKey)).Split(',').Select(piece => int.TryParse(piece, out var sn) ? sn : (int?)null).OfType<int>()
            .Distinct(),
    ];

    public void SetSelectRewardList(int operate, int rewardSn)
    {
        var choice = GetSelectRewardList();
        if (operate == Deselect) choice.Remove(rewardSn);
        if (operate == Select && !choice.Contains(rewardSn)) choice.Add(rewardSn);
        Settings.Set(Own(ChoiceKey), string.Join(',', choice));
        SetSelectRewardTime();
    }

    public void SetSelectRewardTime()
    {
        Settings.Set(Own(ChoiceTimeKey), Now);
        Settings.Set(Own(ChoiceActivityKey), tarotActivitySn);
    }

    public void GetSelectRewardTime(out int time, out int activitySn)
    {
        time = Settings.GetInt(Own(ChoiceTimeKey));
        activitySn = Settings.GetInt(Own(ChoiceActivityKey));
    }

    public void ClearSelectRewardList()
    {
        selectRewardList?.Clear();
        Settings.Delete(Own(ChoiceKey));
    }

    /// <summary>Drops a choice of another day or another activity.</summary>
    public void CheckSelectRewardTime()
    {
        GetSelectRewardTime(out var time, out var activitySn);
        if (activitySn != tarotActivitySn || IsOfAnEarlierDay(time)) ClearSelectRewardList();
    }

    public int GetLastPlayAnimDiamond() => IsOfAnEarlierDay(GetLastDiamondTime()) ? 0 : Settings.GetInt(Own(GemsKey));

    public void SetLastPlayAnimDiamond(int count)
    {
        Settings.Set(Own(GemsKey), count);
        SetLastDiamondTime();
    }

    public int GetLastDiamondTime() => Settings.GetInt(Own(GemsTimeKey));

    public void SetLastDiamondTime() => Settings.Set(Own(GemsTimeKey), Now);

    /// <summary>
    /// The server proposes the last choice. Added to one that is half made, it would overfill the groups. Without a proposal the device
    /// forgets the choice before the game has read it, so that only the game in which it was made keeps it.
    /// </summary>
    public void SetTarotLastSelect(List<int> selectSns)
    {
        CheckSelectRewardTime();
        if (selectSns.Count == 0) Settings.Delete(Own(ChoiceKey));
        else if (GetSelectRewardList().Count == 0) selectSns.ForEach(sn => SetSelectRewardList(Select, sn));
    }

    private static string Own(string key) => $"{key}_{PlayerModel.Instance.ID}";

    private bool IsOfAnEarlierDay(int time) => tarotDayEndTime / 1000 - time > Day;
}
