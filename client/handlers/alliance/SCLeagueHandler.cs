namespace Tessaroon.Client;

/// <summary>Hands the alliance's messages to <see cref="AllianceModel"/>.</summary>
public sealed class SCLeagueHandler : MessageHandler
{
    private static AllianceModel Model => AllianceModel.Instance;

    [Receives]
    public void OnSCLeagueInit(SCLeagueInit message)
    {
        Model.SCLeagueInit(message);
        NotificationManager.Instance.Notify(ApplicationCMD.CheckMainUIFunctionBtnOpen);
    }

    [Receives]
    public void OnSCLeagueUpdate(SCLeagueUpdate message) => Model.SCLeagueUpdate(message);

    [Receives]
    public void OnSCLeagueSearch(SCLeagueSearch message)
    {
        Model.SCLeagueSearch(message);
        MainUIModel.Instance.SetCheckMapEffect();
    }

    [Receives]
    public void OnSCCreateLeague(SCCreateLeague message) => Model.SCCreateLeague(message);

    [Receives]
    public void OnSCLeagueRequest(SCLeagueRequest message) => Model.SCLeagueRequest(message);

    [Receives]
    public void OnSCLeagueRequestAccept(SCLeagueRequestAccept message) => Model.SCLeagueRequestAccept(message);

    [Receives]
    public void OnSCLeagueRequestReject(SCLeagueRequestReject message) => Model.SCLeagueRequestReject(message);

    [Receives]
    public void OnSCLeagueLeave(SCLeagueLeave message) => Model.SCLeagueLeave(message);

    [Receives]
    public void OnSCLeagueKick(SCLeagueKick message) => Model.SCLeagueKick(message);

    [Receives]
    public void OnSCLeagueChangeRank(SCLeagueChangeRank message) => Model.SCLeagueChangeRank(message);

    [Receives]
    public void OnSCLeagueDismiss(SCLeagueDismiss message) => Model.SCLeagueDismiss(message);

    [Receives]
    public void OnSCLeagueChangeSetting(SCLeagueChangeSetting message) => Model.SCLeagueChangeSetting(message);

    [Receives]
    public void OnSCLeagueNotice(SCLeagueNotice message) => Model.SCLeagueNotice(message);

    [Receives]
    public void OnSCLeagueChangeLabel(SCLeagueChangeLabel message) => Model.SCLeagueChangeLabel(message);

    [Receives]
    public void OnSCGetLeagueInfo(SCGetLeagueInfo message) => Model.SCGetLeagueInfo(message);

    [Receives]
    public void OnSCCanRequest(SCCanRequest message) => Model.SCCanRequest(message);

    [Receives]
    public void OnSCLeagueBossResultMsg(SCLeagueBossResultMsg message) => Model.SCLeagueBossResultMsg(message);

    // The game never asks for these two; they are taken so that a patch can fill them.
    [Receives]
    public void OnSCLeagueBossInfo(SCLeagueBossInfo message) { }

    [Receives]
    public void OnSCRecommendLeague(SCRecommendLeague message) { }
}
