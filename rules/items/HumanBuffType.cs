namespace Tessaroon.Rules;

/// <summary>The <c>type</c> of a <see cref="DHumanBuff"/>.</summary>
public enum HumanBuffType
{
    /// <summary>A relic that makes buildings yield more.</summary>
    Resources = 1,
}
