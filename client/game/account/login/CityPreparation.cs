using System.Collections;

namespace Tessaroon.Client;

/// <summary>Builds the home screen while the server logs the player in, in pieces so small that the login window keeps moving.</summary>
internal static class CityPreparation
{
    private const string Screen = "Screen_Home";
    private const float LongestWait = 3;

    private static readonly string[] Parts =
        ["HomeBuilding", "BuildingShapes", "BuildingBalloon", "BuildingTime", "CityGround", "HomeZombieSign"];

    public static IEnumerator Run(Action done)
    {
        yield return Wait.NextFrame;
        var walkers = ConfPersonPath.array.Select(row => row.personBody)
            .Concat(ConfBuildingZombies.array.SelectMany(row => row.monsterId.Split(',')));
        var awaited = 0;
        foreach (var name in Parts.Concat(walkers).Append(Screen).Distinct())
        {
            // What is missing is reported by whoever needs it.
            if (!LoadAssetManager.Instance.Contains($"Home/{name}", AssetType.GameUI)) continue;
            awaited++;
            AssetManager.Instance.LoadOneAssetItemAsync<SceneObject>($"Home/{name}", AssetType.GameUI, _ => awaited--);
        }

        yield return Wait.Until(() => awaited == 0);

        // The screen, the main interface and their opening: each gets a frame of its own.
        yield return Wait.NextFrame;
        ScreenManager.PreInitWindow(ScreenType.HOME_SCREEN);
        var latest = Time.Unscaled + LongestWait;
        yield return Wait.Until(() => ScreenManager.GetScreen(ScreenType.HOME_SCREEN) is not { IsLoaded: false } || Time.Unscaled > latest);
        yield return Wait.NextFrame;
        if (SCCommonHandler.IsSCInit) UIFaceManager.initUIFace();
        yield return Wait.NextFrame;
        done();
    }
}
