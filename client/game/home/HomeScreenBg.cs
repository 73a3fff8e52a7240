namespace Tessaroon.Client;

/// <summary>The ground of a map: it is dragged, and hands a tap on to the citizen who walks there.</summary>
public sealed class HomeScreenBg : HomeScreenElement
{
    protected override bool IsCheckClickPerson => true;

    protected override void OnAwake()
    {
        base.OnAwake();
        OnClick = Click;
    }

    /// <summary>Without a listener a tap would not count as a click, and never reach a citizen.</summary>
    private static void Click(SceneObject ground)
    {
    }
}
