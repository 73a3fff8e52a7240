namespace Tessaroon.Client;

/// <summary>What the account window was opened for.</summary>
public enum LoginBtnType
{
    Login = 0,
    Register = 1,
    BindEmail = 2,
    SubAccount = 3,
}
