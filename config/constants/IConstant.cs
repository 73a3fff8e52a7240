namespace Tessaroon.Config;

/// <summary>A named constant of any type, for the data check.</summary>
public interface IConstant
{
    string Key { get; }

    /// <summary>The constants table is meant to hold this key; without it the built-in value is only a stopgap.</summary>
    bool IsRequired { get; }

    bool Accepts(string text);
}
