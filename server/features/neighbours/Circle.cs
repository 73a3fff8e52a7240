namespace Tessaroon.Server;

/// <summary>Eight neighbours who stay together: the weakest first, the leader last. All but the last circle are an alliance.</summary>
internal sealed record Circle(AllianceSettings? Settings, string[] Names)
{
    public static IReadOnlyList<Circle> All { get; } =
    [
        new(
            new()
            {
                Name = "Early Birds",
                Description = NeighbourWords.Kept("neighbour_birds_about"),
                Notice = NeighbourWords.Kept("neighbour_birds_notice"),
                Cloth = 103,
                Sign = 205,
                Labels = [1, 6],
            },
            NeighbourNames.EarlyBirds),
        new(
            new()
            {
                Name = "Snooze Union",
                Description = NeighbourWords.Kept("neighbour_union_about"),
                Notice = NeighbourWords.Kept("neighbour_union_notice"),
                Cloth = 107,
                Sign = 204,
                Labels = [2, 4],
                NeedsRequest = true,
            },
            NeighbourNames.SnoozeUnion),
        new(
            new()
            {
                Name = "Kettle's On",
                Description = NeighbourWords.Kept("neighbour_kettle_about"),
                Notice = NeighbourWords.Kept("neighbour_kettle_notice"),
                Cloth = 101,
                Sign = 203,
                Labels = [3, 5],
                NeededMedals = 200,
            },
            NeighbourNames.KettlesOn),
        new(
            new()
            {
                Name = "Slipper Guard",
                Description = NeighbourWords.Kept("neighbour_guard_about"),
                Notice = NeighbourWords.Kept("neighbour_guard_notice"),
                Cloth = 102,
                Sign = 202,
                Labels = [4, 5],
                NeedsRequest = true,
            },
            NeighbourNames.SlipperGuard),
        new(null, NeighbourNames.Loners),
    ];

    /// <summary>Dealt out in turn, so that each circle has weak and strong members.</summary>
    public static int NumberOf(int circle, int member) => (5 * member) + (member % 2 == 0 ? circle + 1 : 5 - circle);
}
