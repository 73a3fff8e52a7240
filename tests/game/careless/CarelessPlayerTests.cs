using System.Globalization;

namespace Tessaroon.Game.Tests;

public sealed class CarelessPlayerTests : GameTest
{
    private const int FewActions = 150;

    /// <summary>For a long run: <c>CARELESS_ACTIONS=10000 dotnet test tests/game --filter Careless</c>.</summary>
    private static readonly int Actions =
        int.TryParse(Environment.GetEnvironmentVariable("CARELESS_ACTIONS"), CultureInfo.InvariantCulture, out var asked)
            ? asked
            : FewActions;

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Random_taps_drags_and_keys_break_nothing(int seed, bool isGrown)
    {
        if (isGrown)
        {
            Player.Command("grow me", "reach me 706");
            Player.LogInAgain();
        }

        new CarelessPlayer(Player, seed).Play(Actions);
    }
}
