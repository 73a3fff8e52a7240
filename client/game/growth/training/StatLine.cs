namespace Tessaroon.Client;

/// <summary>Attack, defence or health as it will be, and what it gains.</summary>
public sealed class StatLine : Component
{
    public Colour Plain, Better;

    [Child("Text")] private readonly Text value = null!;
    [Child("Gain")] private readonly GainTag gain = null!;

    /// <param name="lines">Attack, defence and health.</param>
    public static void Show(StatLine[] lines, Stats now, Stats then)
    {
        lines[0].Show(now.Attack, then.Attack);
        lines[1].Show(now.Defence, then.Defence);
        lines[2].Show(now.Health, then.Health);
    }

    private void Show(int now, int then)
    {
        value.Value = NumHelper.ToNumberString(then);
        value.Colour = then > now ? Better : Plain;
        gain.Show(then - now);
    }
}
