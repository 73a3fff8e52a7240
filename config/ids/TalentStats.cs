namespace Tessaroon.Config;

/// <summary>What <see cref="ConfTalent.statType"/> says a talent raises. Rates are in hundredths of a percent.</summary>
public static class TalentStats
{
    public const int Attack = 1;
    public const int Health = 2;
    public const int Defence = 3;
    public const int AttackRate = 4;
    public const int HealthRate = 5;
    public const int DefenceRate = 6;
}
