namespace Tessaroon.Client;

/// <summary>The navigator of the window layer.</summary>
public sealed class GameWindowNavigator() : WindowNavigator(LayerManager.GetLayerContainer(LayerType.WindowLayer));
