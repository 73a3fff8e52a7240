namespace Tessaroon.Client;

/// <summary>Between wars: when the next one comes, whether the player takes part, and the way to the defence team.</summary>
public sealed class AllianceWarItemScript1 : WarStageCell
{
    [Child("Rect_MatchmakingIn")] private readonly SceneObject Rect_MatchmakingIn = null!;
    [Child("Rect_MatchmakingIn/Text")] private readonly Text Text_MatchmakingIn = null!;
    [Child("Rect_MatchmakingProgress")] private readonly SceneObject Rect_MatchmakingProgress = null!;
    [Child("Rect_NextWar")] private readonly SceneObject Rect_NextWar = null!;
    [Child("GameButton_DefenseTeam")] private readonly GameButton GameButton_DefenseTeam = null!;

    protected override void UpdateView()
    {
        var stage = AllianceModel.Instance.IsWarClose ? AllianceWarStage.Close : War.WarStage;

        // The search begins when somebody who takes part is there, which may be long after its time has come.
        Rect_MatchmakingIn.Active = stage == AllianceWarStage.MatchBefore && !War.IsEndTime;
        Rect_MatchmakingProgress.Active = stage == AllianceWarStage.Matching;
        Rect_NextWar.Active = !Rect_MatchmakingIn.Active && !Rect_MatchmakingProgress.Active;
    }

    /// <summary>The server may take a moment longer. Until it does, the last time stays.</summary>
    protected override void SetEndTime()
    {
        if (Rect_MatchmakingIn.Active && !War.IsEndTime) Text_MatchmakingIn.Value = TimeLeft;
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        GameButton_DefenseTeam.Clicked += () =>
        {
            if (!AllianceModel.Instance.WarCloseTip()) EditDefenceTeam();
        };
    }
}
