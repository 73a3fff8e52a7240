namespace Tessaroon.Client;

// The accounts of other providers that lead to this city, and the pages of the account service.
public sealed partial class SDKManager
{
    /// <param name="tag">One of the tags of <see cref="SDKConstants"/>.</param>
    public void BindThirdUser(int tag) => CallActivity("BindThirdUser", tag);

    /// <inheritdoc cref="BindThirdUser"/>
    public void UnBindThirdUser(int tag) => CallActivity("UnBindThirdUser", tag);

    /// <inheritdoc cref="BindThirdUser"/>
    public void SwitchThirdUser(int tag) => CallActivity("SwitchThirdUser", tag);

    /// <summary>The game server knows nothing of links and addresses, so they are asked for after each login.</summary>
    public void RequestLinks() => CallActivity("GetThirdUsers");

    public void OnThirdUsersChanged(string json)
    {
        var links = Json.Parse(json);
        Player.SetFBName(Json.Text(links, "fb_name"));
        Player.SetGoogleName(Json.Text(links, "gp_name"));
        Player.SetGameCenterName(Json.Text(links, "gc_name"));
        if (Json.Text(links, "email") is { Length: > 0 } address) Player.SetUserEmail(address);
        Events.Notify(ApplicationCMD.SDK_BIND_USER_SUCCESS);
    }

    public void OnBindThirdUserFail(string json)
    {
        var isTaken = Json.Number(Json.Parse(json), "code") == SDKConstants.CODE_USER_HASBINDED;
        TipManager.Instance.ShowErrorTip(isTaken ? "link_taken" : "link_failed");
    }

    /// <summary>The head picture belongs to the account service, which tells the game server.</summary>
    public void SetHeadPicture(int sn) => Activity?.AndroidCall("SetHeadPicture", sn);

    public void OpenSdkLink(string url) => Activity?.AndroidCall("OpenLink", url);

    public void ShowGameHelper() => CallActivity("ShowGameHelper");

    private SDKForAndroid? Activity => sdkObj as SDKForAndroid;

    private void CallActivity(string method, params object?[] arguments)
    {
        if (!IsHidden) Activity?.AndroidCall(method, arguments);
    }
}
