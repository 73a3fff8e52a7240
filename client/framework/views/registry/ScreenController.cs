namespace Tessaroon.Client;

/// <summary>Registers all screens when it is created at start-up.</summary>
public sealed class ScreenController : AppController
{
    [Uncalled]
    public void RegistScreen<T>(int screenId, string resourceId, AlignType align) where T : UIScreen =>
        ScreenManager.RegistScreen<T>(screenId, resourceId, resourceId, align);

    protected override void InitController() => WindowRegistry.Enter(WindowRegistry.Screens, ScreenManager.Navigator);
}
