using System.Reflection;

namespace Tessaroon.Game.Tests;

/// <summary>Nothing of one player may reach the next. Both tests find a new model by themselves.</summary>
public sealed class SessionEndTests() : GameTest(enters: false)
{
    /// <summary>Beginnings of the paths of what is not the player's, or differs from one login to the next.</summary>
    private static readonly string[] NotThePlayers =
    [
        "PlayerModel.lobbyToken", "PlayerModel.loginToken", "MainUIModel.CheckMapEffectTime",
    ];

    [Fact]
    public void After_a_player_of_day_thirty_the_next_account_has_what_it_has_in_a_game_of_its_own()
    {
        Player.Enter();
        Player.SwitchAccount("Alma");
        Player.SwitchAccount("Bruno");
        Player.Command("grow me");
        Player.LogInAgain();
        Assert.InRange(PlayerModel.Instance.Level, 30, int.MaxValue);
        Forgetful.Instance.Visitors.Add(Player.Id);
        Player.SwitchAccount("Alma");
        var afterGrown = Read();

        Player.SwitchAccount();
        Player.RestartGame();
        Player.SwitchAccount("Alma");
        var alone = Read();
        var differences = afterGrown.Except(alone).Concat(alone.Except(afterGrown).Select(line => $"missing: {line}")).ToList();
        var found = differences.RemoveAll(line => line.StartsWith("SessionEndTests.Forgetful", StringComparison.Ordinal));
        Assert.True(found > 0, "The model that keeps its player on purpose was not found");
        Assert.True(
            differences.Count == 0, $"Left from the player before; clear it in OnSessionEnded:\n{string.Join('\n', differences.Take(40))}");
    }

    // This also finds the models that only a window fills.
    [Fact]
    public void Every_single_model_that_can_keep_something_hears_the_end_of_the_session()
    {
        const BindingFlags Accessor = BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy;
        var deaf =
            from type in ModelState.Types
            where type.Name.EndsWith("Model", StringComparison.Ordinal) || type.Name.EndsWith("Manager", StringComparison.Ordinal)
            where !type.IsAssignableTo(typeof(ISessionState))
            where type.GetProperties(Accessor).Any(property => property.Name is "Instance" or "Inst" && property.PropertyType == type)
            from field in ModelState.Changeable(type)
            let path = $"{ModelState.NameOf(type)}.{field}"
            where IsThePlayers(path)
            select path;
        Assert.True(!deaf.Any(), $"Implement ISessionState, or name it in {nameof(NotThePlayers)}:\n{string.Join('\n', deaf)}");
    }

    private static bool IsThePlayers(string path) => !NotThePlayers.Any(start => path.StartsWith(start, StringComparison.Ordinal));

    private static List<string> Read() => ModelState.Read([.. ModelState.Types, typeof(Forgetful)]).FindAll(IsThePlayers);

    private sealed class Forgetful : Singleton<Forgetful>
    {
        public List<long> Visitors { get; } = [];
    }
}
