namespace Tessaroon.Server;

/// <summary>Obeys the client's debug console, but only in the game's own server.</summary>
internal sealed class GameMasterFeature : IFeature
{
    private const string NotUnderstood = "console_not_understood";

    public void Register(Registry on) => on.Request<CSGmCmd>((player, request) =>
    {
        Refusal.Unless(player.Change.World.Options.ObeysPlayers);
        try
        {
            Obey(player, (GameMasterCommand)request.operateType, new Arguments(string.Join(' ', request.msgParams)));
        }
        catch (FormatException)
        {
            throw new Refusal(NotUnderstood);
        }
    });

    private static void Obey(Player player, GameMasterCommand command, Arguments words)
    {
        switch (command)
        {
            case GameMasterCommand.Item:
                player.GiveItem(words.Number<int>(), words.Number<int>());
                break;
            case GameMasterCommand.WorldEnergy:
                Fill(player, ResourceIds.Energy);
                break;
            case GameMasterCommand.RaidEnergy:
                Fill(player, ResourceIds.RaidFlags);
                break;
            case GameMasterCommand.TitanEnergy:
                Fill(player, ResourceIds.TitanHorns);
                break;
            case GameMasterCommand.ClearBag:
                Bag.ItemsOf(player).ToList().ForEach(item => player.TakeItem(item.sn, item.count));
                break;
            case GameMasterCommand.Pack:
                StoreFeature.GiveUnpaid(player, words.Number<int>());
                break;
            case GameMasterCommand.Grow:
                Run(player, "grow", words);
                break;
            case GameMasterCommand.FreeText:
                Run(player, words.Word(), words);
                break;
            default:
                throw new Refusal(NotUnderstood);
        }
    }

    private static void Fill(Player player, int resourceId) =>
        player.Give(resourceId, Math.Max(0, Energy.Of(resourceId)!.Most(player) - player.Amount(resourceId)));

    /// <summary>A command of the server's console, for the player who sent it.</summary>
    private static void Run(Player player, string name, Arguments words)
    {
        Refusal.Unless(player.Change.World.Registry.Commands.TryGetValue(name, out var command), NotUnderstood);
        command.Run(player, words);
    }
}
