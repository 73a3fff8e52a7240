namespace Tessaroon.Client;

/// <summary>Tells the player what has happened in the alliance.</summary>
public sealed class AllianceNotificationModel : Singleton<AllianceNotificationModel>
{
    public void ShowAllianceTwiceNotarize(SCLeagueNotice notice) { }
}
