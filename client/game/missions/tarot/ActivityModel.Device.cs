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
        Settings.Set(Own(ChoiceTimeKey), Now);
        Settings.Set(Own(ChoiceActivityKey), tarotActivitySn);
    }

    public void ClearSelectRewardList()
    {
        selectRewardList?.Clear();
        Settings.Delete(Own(ChoiceKey));
    }

    /// <summary>Drops a choice of another day or another activity.</summary>
    public void CheckSelectRewardTime()
    {
        if (Settings.GetInt(Own(ChoiceActivityKey)) != tarotActivitySn || IsOfAnEarlierDay(ChoiceTimeKey)) ClearSelectRewardList();
    }

    public int GetLastPlayAnimDiamond() => IsOfAnEarlierDay(GemsTimeKey) ? 0 : Settings.GetInt(Own(GemsKey));

    public void SetLastPlayAnimDiamond(int count)
    {
        Settings.Set(Own(GemsKey), count);
        Settings.Set(Own(GemsTimeKey), Now);
    }

    private static string Own(string key) => $"{key}_{PlayerModel.Instance.ID}";

    private bool IsOfAnEarlierDay(string timeKey) => tarotDayEndTime / 1000 - Settings.GetInt(Own(timeKey)) > Day;

    /// <summary>
    /// The server proposes the last choice. Added to one that is half made, it would overfill the groups. Without a proposal the device
    /// forgets the choice, and only the running game keeps it.
    /// </summary>
    private void SetTarotLastSelect(List<int> proposal)
    {
        CheckSelectRewardTime();
        var choice = GetSelectRewardList();
        if (proposal.Count == 0) Settings.Delete(Own(ChoiceKey));
        else if (choice.Count == 0) proposal.ForEach(sn => SetSelectRewardList(Select, sn));
    }
}
