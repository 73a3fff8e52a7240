namespace Tessaroon.Server;

/// <summary>A console command that acts on a player.</summary>
internal sealed record ConsoleCommand(string Usage, string Help, Action<Player, Arguments> Run);
