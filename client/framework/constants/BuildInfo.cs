using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Tells which sources a log or a crash report belongs to, since the client's version stays the same from build to build.</summary>
public static class BuildInfo
{
    /// <summary>The commit that the program was published from, or "unknown".</summary>
    public static string Commit { get; } =
        Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion ?? "unknown";
}
