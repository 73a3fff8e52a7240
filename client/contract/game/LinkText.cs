/*
 * Finds the link under a click and passes its name to InvokeEvent, which reports the choice to the
 * data collection and then shows the matching window.
 */
namespace Tessaroon.Client;

/// <summary>Makes the links "login" and "register" of its object's text open the e-mail windows.</summary>
public sealed class LinkText : Component, IClickReceiver
{
    private const int LoginChosen = 50, RegistrationChosen = 51;

    public void OnPointerClick(PointerEvent pointer) => InvokeEvent(Get<Text>()?.LinkAt(pointer.Position));

    /// <summary>
    /// Null, as for an object without a Text, and any name but these two match neither branch, so
    /// nothing is reported or opened. The names are compared with case.
    /// </summary>
    public void InvokeEvent(string? getLinkID)
    {
        if (getLinkID == "login")
        {
            DataCollectionManager.Instance.LoadDataCollection(LoginChosen, "");
            WindowManager.ShowWindow(WindowType.WINDOW_LOGINNFT, new Window_LoginNFT.Param(LoginBtnType.Login));
        }
        else if (getLinkID == "register")
        {
            DataCollectionManager.Instance.LoadDataCollection(RegistrationChosen, "");
            WindowManager.ShowWindow(WindowType.WINDOW_REGISTNFT, new Window_RegistNFT.Param(LoginBtnType.Register));
        }
    }

    protected override void OnAwake() => Get<Text>()?.Touchable = true;
}
