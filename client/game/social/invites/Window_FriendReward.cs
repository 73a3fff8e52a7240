namespace Tessaroon.Client;

/// <summary>Shows what an invitation has brought, to the host or to the guest.</summary>
[Window(WindowType.Window_FriendReward, "Window_Friend/Window_FriendReward", Modal = true)]
public sealed class Window_FriendReward : UIWindow
{
    [Child("HeroBodyMask/GPos/HeroBodyPos/Image_Body")] private readonly HeroDisplayHandlePool hero = null!;
    [Child("title")] private readonly Text title = null!;
    [Child("GameButton_Ok")] private readonly GameButton GameButton_Ok = null!;
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Rewards")] private readonly BoxRewardScript box = null!;

    public override bool IsAutoClose => false;

    public override void OnBack() => box.Leave(Close);

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Ok.Clicked += OnBack;
        GameButton_Close.Clicked += OnBack;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        if (ConfContractHero.Get(HeroIds.InvitationHost) is { } row) hero.SetData(row, false, () => hero.bodyGraphic?.Frozen = false);

        var isHost = GlobalConstants.inviteType == Invitations.ForHost;
        title.Value = GameText.Of(isHost ? "Mail.invites.Sreward.title" : "Mail.invites.Rreward.title");
        TipManager.Instance.HideDialog();
    }

    protected override void OnLaterOpen()
    {
        if (Data is Param { DDropInfo: { Count: > 0 } dropInfo }) box.Play(dropInfo);
        else Close();
    }

    /// <summary>The rewards.</summary>
    public readonly record struct Param(List<DBonus>? DDropInfo);
}
