namespace Tessaroon.Client;

/// <summary>The War tab of the alliance's page: the war chest, and below it the war or the wait for the next one.</summary>
public sealed class AllianceWarsScript(SceneObject root, int windowId) : UIInlineView(root, windowId)
{
    [Child("Rect_Chest")] private readonly SceneObject Rect_Chest = null!;
    [Child("Rect_Chest/Rect_Progress")] private readonly GameButton GameButton_Chest = null!;
    [Child("Rect_Chest/Rect_Progress/Image_Progress")] private readonly Slider ImageSlider_Chest = null!;
    [Child("Rect_Chest/Rect_Progress/Text")] private readonly Text Text_Chest = null!;
    [Child("Rect_Chest/Rect_Progress/Rect_Box/box_effect_reward_light")] private readonly SceneObject Rect_ChestEffect = null!;
    [Child("Rect_Chest/Rect_Progress/Info")] private readonly SceneObject info = null!;
    [Child("Scroll View")] private readonly RecyclingList ListView_War = null!;

    public static AllianceWarData AllianceWarData => AllianceModel.Instance.MyAllianceData.AllinaceWarData;

    private static bool IsMatched => !AllianceModel.Instance.IsWarClose && AllianceWarData.AllianceWarInfo.WarStage
        is AllianceWarStage.BattleBefore or AllianceWarStage.BattleBegan or AllianceWarStage.BattleEnd;

    public override void OnInit()
    {
        m_ViewRoot.Bind(this);
        Rect_Chest.Active = !ApplicationModel.Instance.LEAGUE_WAR_CHEST_CLOSE;
        GameButton_Chest.Clicked += OnChestClick;
        ListView_War.Init(0, OnWarItemByIndex);
    }

    // The page calls this after every update of the war.
    public override void OnUpdateView()
    {
        ListView_War.SetCount(1, resetPosition: false);
        UpdateView();
    }

    private static string ChestWords()
    {
        var (won, draw, lost) = GameConstants.ALLIANCE_WAR_CHEST_ADD_NUMBER.Value is [var first, var second, var third, ..]
            ? (first, third, second) : default;
        var score = AllianceWarData.CurChestScore;
        var own = AllianceWarData.JoinPoint;
        return score < 1 ? GameText.Of("alliance_war_chest_desc_001", won, draw, lost)
            : own > 0 ? GameText.Of("alliance_war_chest_desc_003", won, draw, lost, own * 100 / score)
            : GameText.Of("alliance_war_chest_desc_002", won, draw, lost);
    }

    private void UpdateView()
    {
        var score = AllianceWarData.CurChestScore;
        var most = AllianceWarData.MaxChestScore;
        Text_Chest.Value = AllianceWarData.WarChestComplete ? GameText.Of("alliance_war_chest_open") : $"{score}/{most}";
        ImageSlider_Chest.Value = most > 0 ? (float)score / most : 0;
        Rect_ChestEffect.Active = AllianceWarData.WarChestComplete;
        info.Active = !AllianceWarData.WarChestComplete;
    }

    private RecyclingItem OnWarItemByIndex(RecyclingList list, int index)
    {
        var item = list.NewItem(IsMatched ? "Item2" : "Item1");
        item.Get<AllianceWarItemScript1>()?.SetData(AllianceWarData.AllianceWarInfo);
        item.Get<AllianceWarItemScript2>()?.SetData(AllianceWarData.AllianceWarInfo);
        return item;
    }

    private void OnChestClick()
    {
        if (AllianceWarData.WarChestComplete)
        {
            AllianceModel.Instance.CSObtainChestReward();
            return;
        }

        var place = GameButton_Chest.Transform.WorldPosition - new Vector2(0, 1.8f);
        TipManager.Instance.ShowAllianceTip(GameText.Of("alliance_war_chest_title"), ChestWords(), place);
    }
}
