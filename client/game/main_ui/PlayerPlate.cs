/*
 * Keeps portrait, name, level and experience in step with the player. Enabling writes everything
 * at once, while the two notifications lead to Follow, which lets the bar glide to its new share.
 * Both go through ShowPlayer, which stops a running glide and stores the level that the next
 * Follow compares with.
 */
namespace Tessaroon.Client;

/// <summary>The player's portrait, and under it level and name on the bar of experience.</summary>
public sealed class PlayerPlate : Component
{
    private const float FillSeconds = 0.45f;

    [Child("Frame")] public readonly Image Ring = null!;

    [Child("Ground")] private readonly Image ground = null!;
    [Child("Ground/Face")] private readonly Image face = null!;
    [Child("Level/Text")] private readonly Text levelText = null!;
    [Child("Bar/Text")] private readonly Text playerName = null!;
    [Child("Bar")] private readonly Slider bar = null!;

    /// <summary>Plays at a new level.</summary>
    [Child("Level")] private readonly UTweener cheer = null!;

    private Tween? filling;
    private int level;

    private static PlayerModel Player => PlayerModel.Instance;
    /// <summary>
    /// The cast comes before the division, which would otherwise drop the fraction: 150 of 200
    /// gives 0.75.
    /// </summary>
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
        bar.Value = Progress;
    }

    private void Follow()
    {
        // News is skipped while hidden, since OnEnable reads everything afresh.
        if (!SceneObject.ActiveInHierarchy) return;
        // This has to come before ShowPlayer, which overwrites the stored level. Starting from 0
        // lets the bar fill forwards, where 0.8 to 0.1 would run backwards.
        if (Player.Level > level)
        {
            bar.Value = 0;
            cheer.Play();
        }

        ShowPlayer();
        filling = Tweens.Value(this, bar.Value, Progress, FillSeconds, share => bar.Value = share).Unscaled();
    }

    private void ShowPlayer()
    {
        filling?.Kill();
        level = Player.Level;
        levelText.Value = $"{level}";
        playerName.Value = CommonUtil.AsPlayerName(Player.Name);
        // Without a background of the player's own, the present sprite stays.
        ground.Sprite = PlayerAvatarModel.Instance.HeadBgSprite() ?? ground.Sprite;
        Ring.Sprite = PlayerAvatarModel.Instance.HeadRingSprite();
        PlayerAvatarModel.Instance.HeadSprite(face);
    }

    private void Explain() => SignTip.ShowState(
        Transform,
        GameText.Of("main_level", Player.Level),
        GameText.Of(
            "main_experience", NumHelper.ToExactString(Math.Min(Player.Exp, Player.MaxExp)), NumHelper.ToExactString(Player.MaxExp)),
        ResourceHelp.Of(ResourceIds.Experience)?.Text ?? "");
}
