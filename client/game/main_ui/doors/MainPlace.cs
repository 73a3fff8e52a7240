namespace Tessaroon.Client;

/// <summary>The fixed places of the main interface that features take.</summary>
public enum MainPlace
{
    Portrait,
    GemsPlus,
    EnergyPlus,
    Gear,
    Chat,

    /// <summary>For a widget of 134 units' height above the dock, as wide as the chat button leaves room.</summary>
    MissionLine,
}
