namespace Tessaroon.Client;

/// <summary>The choice of the rewards that today's cards hold.</summary>
[Window(WindowType.Window_TarotSelect, "Window_Tarot/Window_TarotSelect")]
public sealed class Window_TarotSelect : TarotWindow
{
    [Child("Window/ScrollView/Viewport/Content")] private readonly SceneObject itemParentTf = null!;
    [Child("Window/Text_Desc")] private readonly Text Text_Desc = null!;
    [Child("Window/GameButton_Generate")] private readonly GameButton GameButton_Generate = null!;

    private readonly List<TarotSelectGroupItem> groups = [];
    private int sumSelectCount;

    protected override void OnInit()
    {
        base.OnInit();
        GameButton_Generate.Clicked += Generate;
        GameButton_Generate.onUnEnableClick += () => TipManager.Instance.ShowErrorTip(Text_Desc.Value, isKey: false);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Tarot.CheckSelectRewardTime();
        var pools = Tarot.GetRewardGroupDict().Values.ToList();
        while (groups.Count < pools.Count) groups.Add(TarotSelectGroupItem.GetItem(itemParentTf, CheckGenerate));
        foreach (var (index, group) in groups.Index()) group.InitData(pools.ElementAtOrDefault(index));
        sumSelectCount = pools.Sum(pool => pool.selectCount);
        Text_Desc.Value = GameText.Of("tarot_suit_select_desc_txt", sumSelectCount);
        CheckGenerate();
    }

    private static void Generate()
    {
        // The answer clears the choice some time before this window has gone, and another tap would send an empty one.
        if (Tarot.tarotState != ActivityModel.TarotState.None) return;
        var request = new CSActivityTarotSelectPool();
        request.selectSns.AddRange(Tarot.GetSelectRewardList());
        Net.Send(request, true);
    }

    private void CheckGenerate() => GameButton_Generate.SetButtonEnable(Tarot.GetSelectRewardList().Count >= sumSelectCount);
}
