namespace Tessaroon.Client;

/// <summary>The player's portrait, and under it level and name on the bar of experience.</summary>
public sealed class PlayerPlate : Component
{
    private const float FillSeconds = 0.45f;

    [Child("Frame")] public readonly Image Ring = null!;

    [Child("Ground")] private readonly Image Ground = null!;
    [Child("Ground/Face")] private readonly Image Face = null!;
    [Child("Level/Text")] private readonly Text Level = null!;
    [Child("Bar/Text")] private readonly Text PlayerName = null!;
    [Child("Bar")] private readonly Slider Bar = null!;

    /// <summary>Plays at a new level.</summary>
    [Child("Level")] private readonly UTweener Cheer = null!;

    private Tween? filling;
    private int level;

    private static PlayerModel Player => PlayerModel.Instance;
    private static float Progress => Player.MaxExp > 0 ? Math.Min((float)Player.Exp / Player.MaxExp, 1) : 0;

    protected override void OnAwake()
    {
        Get<GameButton>()!.Clicked += Explain;
        NotificationManager.Instance.Add(ApplicationCMD.SCHumanUpdate, Follow);
        NotificationManager.Instance.Add(ApplicationCMD.CHANGE_PLAYER_INFO, Follow);
    }

    protected override void OnEnable()
    {
        ShowPlayer();
        Bar.Value = Progress;
    }

    private void Follow()
    {
        if (!SceneObject.ActiveInHierarchy) return;
        if (Player.Level > level)
        {
            Bar.Value = 0;
            Cheer.Play();
        }

        ShowPlayer();
        filling = Tweens.Value(this, Bar.Value, Progress, FillSeconds, share => Bar.Value = share).Unscaled();
    }

    private void ShowPlayer()
    {
        filling?.Kill();
        level = Player.Level;
        Level.Value = $"{level}";
        PlayerName.Value = CommonUtil.AsPlayerName(Player.Name);
        Ground.Sprite = PlayerAvatarModel.Instance.HeadBgSprite() ?? Ground.Sprite;
        Ring.Sprite = PlayerAvatarModel.Instance.HeadRingSprite();
        PlayerAvatarModel.Instance.HeadSprite(Face);
    }

    private void Explain() => SignTip.ShowState(
        Transform,
        GameText.Of("main_level", Player.Level),
        GameText.Of("main_experience", NumHelper.ToExactString(Player.Exp), NumHelper.ToExactString(Player.MaxExp)),
        ResourceHelp.Of(ResourceIds.Experience)?.Text ?? "");
}
