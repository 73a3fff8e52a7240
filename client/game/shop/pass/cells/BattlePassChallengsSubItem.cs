namespace Tessaroon.Client;

/// <summary>One quest: on its way, ready to be claimed, or done.</summary>
public sealed class BattlePassChallengsSubItem : ShopCell
{
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Cell/Image_Icon")] private readonly Image Image_Icon = null!;
    [Child("Text_Desc")] private readonly Text Text_Desc = null!;
    [Child("Points")] private readonly GameButton GameButton_Help4 = null!;
    [Child("Points/Marked/Text")] private readonly Text Text_Exp = null!;
    [Child("Progress")] private readonly Slider progress = null!;
    [Child("Progress/Text")] private readonly Text Text_Progress = null!;
    [Child("GameButton_Watch")] private readonly GameButton GameButton_Watch = null!;
    [Child("GameButton_Complete")] private readonly GameButton GameButton_Complete = null!;
    [Child("Rect_Complete")] private readonly SceneObject Rect_Complete = null!;
    private readonly WatchGuard watchGuard = new();
    private BattlepassQuestInfo m_BattlepassQuestInfo = new();
    private Action? m_Complete;

    public void SetData(BattlepassQuestInfo quest, Action? onComplete)
    {
        Show();
        m_BattlepassQuestInfo = quest;
        m_Complete = onComplete;
        watchGuard.Reset();

        Text_Name.Value = GameText.Of(quest.Name);
        Text_Desc.Value = GameText.Of(quest.Description);
        Image_Icon.Sprite = ShopIcons.Find(quest.Icon, IconType.BattlePassIcon, IconType.Item);
        Text_Exp.Value = $"+{quest.RewardExpCount}";
        var shown = Math.Min(quest.Process, quest.ObjectiveValue);
        Text_Progress.Value = $"{NumHelper.ToNumberString(shown)}/{NumHelper.ToNumberString(quest.ObjectiveValue)}";
        progress.Value = quest.ObjectiveValue > 0 ? (float)shown / quest.ObjectiveValue : 1;

        var offersFilm = quest is { IsDone: false, ObjectiveType: BattlepassQuestInfo.WatchFilms };
        progress.SceneObject.Active = !quest.IsDone && !offersFilm;
        GameButton_Watch.SceneObject.Active = offersFilm;
        GameButton_Complete.SceneObject.Active = quest.CanClaim;
        Rect_Complete.Active = quest is { IsDone: true, CanClaim: false };
    }

    public Vector2 GetExpIconPos() => Text_Exp.Transform.WorldPosition;

    protected override void Connect()
    {
        GameButton_Complete.Clicked += () => m_Complete?.Invoke();
        GameButton_Watch.Clicked += () =>
        {
            if (watchGuard.Passes()) AdNetManager.Instance.WatchAdverRewardStart(AdType.BattlePass);
        };
        GameButton_Help4.Clicked += () => RewardDetails.ShowWords(
            "ui_battlepass_tip_points_title", "ui_battlepass_tip_task_desc", GameButton_Help4.Transform.WorldPosition + Vector2.UnitY,
            m_BattlepassQuestInfo.RewardExpCount);
    }
}
