namespace Tessaroon.Client;

/// <summary>Tells the player what has happened in the alliance.</summary>
public sealed class AllianceNotificationModel : Singleton<AllianceNotificationModel>
{
    [Placeholder] public void ShowAllianceWindow(object? data) { }
    [Placeholder] public void ShowAllianceTwiceNotarize(SCLeagueNotice notice) { }
}
