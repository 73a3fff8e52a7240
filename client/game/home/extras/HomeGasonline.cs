namespace Tessaroon.Client;

/// <summary>The gas pump. It only notes a tap, and knows no long press.</summary>
public sealed class HomeGasonline : HomeScreenElement
{
    public void ClickObject(SceneObject obj) => Log.Info("HomeGasonline=======");

    [Uncalled]
    public void Dispose()
    {
    }

    protected override void OnAwake()
    {
        OnClick = ClickObject;
        base.OnAwake();
    }

    protected override void OnFrame()
    {
    }
}
