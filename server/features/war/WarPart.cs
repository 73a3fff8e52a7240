namespace Tessaroon.Server;

/// <summary>What a player keeps from war to war, in whichever alliance.</summary>
internal sealed class WarPart
{
    public bool JoinsWars { get; set; } = true;

    /// <summary>What is above a full chest stays for the next one.</summary>
    public int ChestPoints { get; set; }

    /// <summary>The latest result, until its reward is paid.</summary>
    public WarResult? Result { get; set; }

    internal static int FullChest => GameRows.Shipped.ValueOf(GameConstants.ALLIANCE_WAR_CHEST_MAX_NUMBER);

    internal bool IsChestFull => FullChest > 0 && ChestPoints >= FullChest;
}
