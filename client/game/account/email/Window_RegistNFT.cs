namespace Tessaroon.Client;

/// <summary>Makes a new account for an e-mail address, or binds one to the present account.</summary>
[Window(WindowType.WINDOW_REGISTNFT, "Window_Account/WINDOW_REGISTNFT", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_RegistNFT : EmailWindow
{
    protected override LoginBtnType? Asked => (Data as Param?)?.LoginType;
    protected override LoginBtnType GuardedMode => LoginBtnType.Register;

    /// <summary>What the window is opened for.</summary>
    public readonly record struct Param(LoginBtnType LoginType);
}
