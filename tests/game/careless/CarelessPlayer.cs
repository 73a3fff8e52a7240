namespace Tessaroon.Game.Tests;

/// <summary>Somebody who taps, drags and presses keys without reading. The same seed makes the same choices.</summary>
internal sealed class CarelessPlayer(TestPlayer player, int seed)
{
    /// <summary>After so many actions the player wants to be back in the city.</summary>
    private const int Outing = 40;

    private const string Guest = "GameButton_Guest", LeaveFight = "Paused/Window/Leave";
    private const int MostEscapes = 40, Remembered = 25;

    private readonly Random dice = new(seed);
    private readonly Queue<string> latest = [];
    private readonly int cityFront = WindowManager.CurrentWindow;

    private static bool IsFighting => ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN;

    /// <summary>Fails at the first error in a log or amount below 0, and when Escape no longer leads back to the city.</summary>
    public void Play(int actions)
    {
        for (var action = 1; action <= actions; action++)
        {
            Act();
            Check();
            if (action % Outing == 0) GoHome();
        }
    }

    private void Act()
    {
        switch (dice.Next(100))
        {
            case < 62: TapSomething(); break;
            case < 74: Try("tap", AnyPoint(), point => player.Tap(point, times: dice.Next(1, 4))); break;
            case < 82: Try("drag", AnyPoint(), point => player.Drag(point, AnyPoint() - point)); break;
            case < 85: Try("hold", AnyPoint(), point => player.Hold(point)); break;
            case < 92: Try("Escape", "", _ => player.Strike(Key.Escape)); break;
            case < 95: Try("type", "Odo <b> 7", player.Type); break;
            case < 97: Try("skip", TimeSpan.FromMinutes(dice.Next(1, 600)), player.Skip); break;
            case < 98: Try("cut the line", "", _ => player.GameLine.CutAt(nameof(CSHandshake), Cut.Before)); break;
            default: Try("wait", dice.Next(1, 5), seconds => player.Wait(seconds)); break;
        }

        if (dice.Next(3) == 0) player.Wait(1);
    }

    private void TapSomething()
    {
        var widgets = Stage.FindAll<Selectable>().FindAll(each => Sight.Spot(each.SceneObject) is not null);
        if (widgets.Count == 0) return;
        var chosen = widgets[dice.Next(widgets.Count)].SceneObject;
        Try($"tap {chosen}", Sight.Spot(chosen)!.Value, point => player.Tap(point, times: dice.Next(6) == 0 ? 2 : 1));
    }

    private Vector2 AnyPoint() => new(dice.NextSingle() * Display.Size.X, dice.NextSingle() * Display.Size.Y);

    private void Try<T>(string what, T with, Action<T> action)
    {
        latest.Enqueue($"{what} {with}");
        if (latest.Count > Remembered) latest.Dequeue();
        action(with);
    }

    private void Check()
    {
        if (player.TakeErrors() is [_, ..] errors) Fail(string.Join('\n', errors));
        var me = PlayerModel.Instance;
        long[] amounts = [me.Food, me.Mineral, me.Gem, me.PveEnergy, me.RaidEnergy, me.BossEnergy, me.MedalNum];
        if (amounts.Any(amount => amount < 0)) Fail($"An amount is below 0: {string.Join(' ', amounts)}");
    }

    private void GoHome()
    {
        // After a lost connection the game logs in again by itself, and Escape would interrupt that.
        player.Until(() => WindowManager.IsOpen(WindowType.WINDOW_START) || HasArrived());
        if (!HasArrived()) ComeBackIn();
        for (var escapes = 0; !IsHome(); escapes++)
        {
            if (escapes == MostEscapes) Fail($"Escape does not lead back to the city from window {WindowManager.CurrentWindow}");
            if (IsFighting && Screen_Battle.Director is { HasEnded: false }) EndFight();
            GoBack();
            Check();
        }
    }

    /// <summary>Escape only takes back the question whether a changed team is kept, so it gets an answer.</summary>
    private void GoBack()
    {
        if (player.Sees(player.Words("team_unsaved"))) player.TapText(player.Words("team_discard"));
        else player.Escape();
    }

    /// <summary>Auto does not go on while the fight is paused.</summary>
    private void EndFight()
    {
        if (player.Shows(LeaveFight)) player.Tap(LeaveFight);
        else player.FightByAuto();
    }

    private static bool HasArrived() =>
        SCCommonHandler.IsSCInit && ScreenManager.CurrentScreen != WindowNavigator.None && !TitleCurtain.IsShown;

    /// <summary>Some taps log out or change the account. The game then asks who is there.</summary>
    private void ComeBackIn()
    {
        player.Quit();
        player.Start();
        player.Until(() => player.IsInCity || player.Shows(Guest));
        if (player.IsInCity) return;
        player.Tap("privacy_toggle");
        player.Tap(Guest);
        player.AwaitCity();
    }

    private bool IsHome() => player.IsInCity && WindowManager.CurrentWindow == cityFront && player.Dialog is null;

    private void Fail(string why) => Assert.Fail($"{why}\nSeed {seed}, after:\n{string.Join('\n', latest)}");
}
