namespace Tessaroon.Config;

/// <summary>Whom an impact reaches: <c>targetFriend</c> and <c>targetEnemy</c> of a skill, one for each impact.</summary>
public static class SkillTargets
{
    public const int Chosen = 1;
    public const int All = 2;
    public const int Three = 3;
    public const int Weakest = 4;
    public const int Self = 5;
    public const int TwoWeakest = 6;
}
