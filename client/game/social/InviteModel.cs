namespace Tessaroon.Client;

/// <summary>Who invited the player, and whom the player invited.</summary>
public sealed class InviteModel : Singleton<InviteModel>, ISessionState
{
    public long introducer { get; set; }

    public int introducerRewardIndex { get; set; }

    [Placeholder] public void SCInviteInfoMsg(SCInviteInfoMsg message) { }

    public void OnSessionEnded()
    {
        introducer = 0;
        introducerRewardIndex = 0;
    }
}
