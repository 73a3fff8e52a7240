namespace Tessaroon.Rules;

/// <summary>The numbers of a war that both ends know.</summary>
public static class WarRules
{
    /// <summary>So often each member may attack, and so often again once half of the battle is over.</summary>
    public const int Attacks = 3;
}
