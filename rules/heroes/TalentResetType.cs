namespace Tessaroon.Rules;

/// <summary>The <c>resetType</c> of a <see cref="CSResetHeroTalent"/>.</summary>
public enum TalentResetType
{
    Plain = 2,
}
