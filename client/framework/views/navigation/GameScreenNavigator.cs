namespace Tessaroon.Client;

/// <summary>The navigator of the screen layer.</summary>
public sealed class GameScreenNavigator() : WindowNavigator(LayerManager.GetLayerContainer(LayerType.ScreenLayer));
