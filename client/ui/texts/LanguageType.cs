namespace Tessaroon.Client;

/// <summary>The language that a build starts in.</summary>
public enum LanguageType
{
    None = 0,
    Chinese = 1,
    English = 2,
}
