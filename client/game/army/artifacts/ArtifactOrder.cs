namespace Tessaroon.Client;

/// <summary>The orders in which lists show artifacts.</summary>
public static class ArtifactOrder
{
    /// <summary>Text keys, by <see cref="ArtifactSortType"/>.</summary>
    public static string[] Names => ["ui_tips_title_Power", "army_sort_element", "army_sort_name"];

    /// <summary>Those in teams come first in every order.</summary>
    public static List<ArtifactData> Sorted(IEnumerable<ArtifactData> artifacts, ArtifactSortType order)
    {
        var byTeam = artifacts.OrderBy(ArtifactData.TeamSort);
        var sorted = order switch
        {
            ArtifactSortType.Element => byTeam.ThenBy(ElementOf).ThenByPower().ThenByName(),
            ArtifactSortType.Name => byTeam.ThenByName().ThenByPower(),
            _ => byTeam.ThenByPower().ThenBy(ElementOf).ThenByName(),
        };
        return [.. sorted];
    }

    /// <summary>The target's own kind first, and within a kind the least grown.</summary>
    public static IEnumerable<ArtifactData> ForEvolving(IEnumerable<ArtifactData> artifacts, ArtifactData target) =>
        from artifact in artifacts
        orderby artifact.Sn != target.Sn, artifact.Sn descending, artifact.Rank, artifact.Level, artifact.Locked
        select artifact;

    private static int? ElementOf(ArtifactData artifact) => artifact.ConfArtifacts?.relation;

    private static IOrderedEnumerable<ArtifactData> ThenByPower(this IOrderedEnumerable<ArtifactData> artifacts) =>
        artifacts.ThenByDescending(artifact => artifact.Power);

    private static IOrderedEnumerable<ArtifactData> ThenByName(this IOrderedEnumerable<ArtifactData> artifacts) =>
        artifacts.ThenBy(artifact => artifact.Name, StringComparer.InvariantCulture);
}
