namespace Tessaroon.Client;

/// <summary>Shows some objects and hides others when its toggle goes on. Going off is left to the toggle that goes on instead.</summary>
public sealed class UIToggleObjects : ToggleFollower
{
    public List<SceneObject> m_activeObjs = [];
    public List<SceneObject> m_inactiveObjs = [];

    protected override void Show(Toggle toggle)
    {
        if (!toggle.IsOn) return;
        foreach (var shown in m_activeObjs) UIHelper.SetGameActive(shown, true);
        foreach (var hidden in m_inactiveObjs) UIHelper.SetGameActive(hidden, false);
    }
}
