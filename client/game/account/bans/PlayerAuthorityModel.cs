namespace Tessaroon.Client;

/// <summary>What a sub-account or a studio account has been allowed. A main account may do everything.</summary>
public sealed class PlayerAuthorityModel : Singleton<PlayerAuthorityModel>, ISessionState
{
    private int[] authorityList = [];

    public void OnSCMinorAccount(SCMinorAccount message) => authorityList = [.. message.authority];

    /// <summary>True when it is refused; the player has then been told.</summary>
    public bool NoAuthority(int authority) => PlayerModel.Instance.isSubAccount && Refuses(authority);

    /// <inheritdoc cref="NoAuthority"/>
    public bool NoStudioAuthority(int authority) => PlayerModel.Instance.isStudio && Refuses(authority);

    public void ClearData() => authorityList = [];

    public void OnSessionEnded() => ClearData();

    private bool Refuses(int authority)
    {
        if (authorityList.Contains(authority)) return false;
        TipManager.Instance.ShowErrorTip("insufficient_authority");
        return true;
    }
}
