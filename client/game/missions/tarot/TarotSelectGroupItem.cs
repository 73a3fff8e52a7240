using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Client;

/// <summary>One pool of the tarot, from which the player takes a fixed number of rewards.</summary>
public sealed class TarotSelectGroupItem : Component
{
    [Child("Icon")] private readonly Image groupIconImage = null!;
    [Child("Name")] private readonly Text groupNameText = null!;
    [Child("Count")] private readonly Text selectNumText = null!;
    [Child("Grid")] private readonly SceneObject rewardGrid = null!;

    private readonly List<TarotSelectItem> cells = [];
    private DActivityTarotRewardPoolConf pool = new();
    private Action? selectCallback;

    public List<int> SelectedList => [.. pool.items.Select(item => item.sn).Where(Tarot.GetSelectRewardList().Contains)];

    private static ActivityModel Tarot => ActivityModel.Instance;

    public static TarotSelectGroupItem GetItem(SceneObject parent, Action selectCallback)
    {
        var item = CellTemplates.Add<TarotSelectGroupItem>("Window_Tarot/TarotSelectGroupItem", parent);
        item.selectCallback = selectCallback;
        return item;
    }

    /// <summary>Without a pool it hides.</summary>
    public void InitData(DActivityTarotRewardPoolConf? shown)
    {
        SceneObject.Active = shown is not null;
        if (shown is null) return;
        pool = shown;
        while (cells.Count < pool.items.Count) cells.Add(TarotSelectItem.GetItem(rewardGrid));
        foreach (var (index, cell) in cells.Index()) cell.InitData(pool.items.ElementAtOrDefault(index), OnSelect);
        if (Tarot.GetGroupCountConfig(pool.group) is { } row) groupIconImage.SetSprite(IconType.Tarot, row.icon);
        selectNumText.Value = GameText.Of("tarot_suit_title_txt", pool.selectCount);
        ShowChoice();
    }

    private static bool IsStored(DActivityTarotRewardPoolItemConf reward) =>
        reward is { bonusType: (int)RootType.RESOURCE, bonusSn: Bread or Iron };

    private void ShowChoice()
    {
        var selected = SelectedList;
        foreach (var (cell, reward) in cells.Zip(pool.items)) cell.SetSelect(selected.Contains(reward.sn));
        var name = GameText.Of(Tarot.GetGroupCountConfig(pool.group)?.name);
        var colour = selected.Count < pool.selectCount ? "#F65356" : "#ADFF31";
        groupNameText.Value = $"{name}  <color={colour}>{selected.Count}/{pool.selectCount}</color>";
    }

    private void OnSelect(DActivityTarotRewardPoolItemConf reward)
    {
        if (SelectedList.Contains(reward.sn))
            SetSelectReward(reward.sn, ActivityModel.Deselect);
        else if (SelectedList.Count >= pool.selectCount)
            TipManager.Instance.ShowErrorTip(GameText.Of("tarot_suit_over_selected_msg", pool.selectCount), isKey: false);
        else if (IsStored(reward))
            WarnOfStore(reward);
        else
            SetSelectReward(reward.sn, ActivityModel.Select);

        // A second tap would take the choice back.
        Pointer.EndRun();
    }

    private void WarnOfStore(DActivityTarotRewardPoolItemConf reward)
    {
        const string Yes = "commander_information_btn_001";
        var store = PlayerModel.Instance.GetMaxResourceNumber(reward.bonusSn);
        var isTooSmall = store < reward.bonusAmount;
        var isTooFull = store < PlayerModel.Instance.GetResourceNumber(reward.bonusSn) + reward.bonusAmount;
        var warning = (isTooSmall, isTooFull) switch
        {
            (true, _) => "tarot_resource_overmax_msg2",
            (_, true) => "tarot_store_too_full",
            _ => "tarot_resource_overmax_msg",
        };
        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(
            GameText.Of("out_or_storage_title_001"), GameText.Of(warning),
            NotarizeAc: Accept, OK: Accept, NotarizeID: Yes, OKID: Yes, CancelID: "UI_Window_TwiceNotarize_04",
            OpenType: isTooSmall ? OpenTwiceNotarizeType.TwoButtonNormal : OpenTwiceNotarizeType.OneOK));

        void Accept()
        {
            WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
            SetSelectReward(reward.sn, ActivityModel.Select);
        }
    }

    private void SetSelectReward(int sn, int operate)
    {
        Tarot.SetSelectRewardList(operate, sn);
        ShowChoice();
        EventHelper.Do(selectCallback);
    }
}
