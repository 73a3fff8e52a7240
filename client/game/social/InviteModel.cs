namespace Tessaroon.Client;

/// <summary>Who invited the player, and whom the player invited.</summary>
public sealed class InviteModel : Singleton<InviteModel>
{
    public long introducer { get; set; }

    public int introducerRewardIndex { get; set; }

    [Placeholder] public void SCInviteInfoMsg(SCInviteInfoMsg message) { }
}
