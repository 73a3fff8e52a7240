namespace Tessaroon.Server;

/// <summary>Brings the neighbours into a world that has none yet, a moment after the first login and so in nobody's way.</summary>
internal sealed class CastFeature : IFeature
{
    private const int Delay = 3000;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, Expect);
        on.WorldTimer<Entrance>((change, _, _) => Cast.Enter(change));
    }

    private static void Expect(Player player)
    {
        if (!Cast.IsHere(player.Change)) player.Change.SetTimer(new Entrance(), player.Now + Delay);
    }

    private sealed record Entrance;
}
