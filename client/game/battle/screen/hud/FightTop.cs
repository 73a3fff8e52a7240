using static Tessaroon.Client.FightKit;

namespace Tessaroon.Client;

/// <summary>All that is written above the arena: wave, turn, chests, a boss's health, notes and banners.</summary>
internal sealed class FightTop
{
    [Child("Top/Pause")] private readonly GameButton pause = null!;
    [Child("Top/Wave/Text")] private readonly Text wave = null!;
    [Child("Top/Turn/Text")] private readonly Text turn = null!;
    [Child("Top/Chests/Icon")] private readonly Image chestIcon = null!;
    [Child("Top/Chests/Text")] private readonly Text chests = null!;
    [Child("Top/Boss")] private readonly CanvasGroup bossPanel = null!;
    [Child("Top/Boss/Health")] private readonly Slider bossHealth = null!;
    [Child("Top/Boss/Health/Text")] private readonly Text bossName = null!;
    [Child("Top/Note")] private readonly CanvasGroup note = null!;
    [Child("Top/Note/Title")] private readonly Text noteTitle = null!;
    [Child("Top/Note/Text")] private readonly Text noteText = null!;
    [Child("Low/Banner")] private readonly CanvasGroup banner = null!;
    [Child("Low/Banner/Image/Text")] private readonly Text bannerText = null!;
    [Child("Top/CutIn")] private readonly CanvasGroup cutIn = null!;
    [Child("Top/CutIn/Image/Band")] private readonly Image band = null!;
    [Child("Top/CutIn/Words")] private readonly Transform cutInWords = null!;
    [Child("Top/CutIn/Words/Portrait")] private readonly Image cutInPortrait = null!;
    [Child("Top/CutIn/Words/Name")] private readonly Text cutInName = null!;

    private readonly FightStart start;
    private Fighter? boss;
    private string? turnKey;
    private int fallen;

    public FightTop(SceneObject field, FightStart start, Action paused)
    {
        field.Bind(this);
        this.start = start;
        pause.Clicked += paused;
        chests.Value = "0";
        chests.Transform.Parent!.SceneObject.Active = start.Chests > 0;
        ShowMoves(0);
    }

    public Vector2 BannerPoint => banner.Transform.WorldPosition;

    public bool ShowsNote => note.Alpha > 0;

    private bool CountsMoves => start.MoveLimit < FightStart.MostMoves;

    /// <summary>Says where a level is fought, and whom a raid is on.</summary>
    public void ShowPlace()
    {
        if (ConfLevelInfo.Get(start.LevelId) is { name: var name }) ShowNote(GameText.Of(name), GameText.Of($"{name}_line"));
        else if (start.Type == BattleType.Raid && RaidsModel.Instance.Raided is { } other)
            ShowNote(ChatWords.Name(other.name), GameText.Of("raid_fight_line"));
    }

    public void ShowMoves(int made)
    {
        if (CountsMoves) wave.Value = GameText.Of("fight_moves_left", start.MoveLimit - made);
    }

    public void ShowWave(int number, Fighter? itsBoss)
    {
        if (!CountsMoves) wave.Value = GameText.Of("fight_wave", number, start.Waves.Count);
        boss = itsBoss;
        bossPanel.FadeTo(boss is null ? 0 : 1, 0.3f);
        if (boss is not null) ShowHealth(boss, boss.StartHealth);
    }

    /// <summary>The fight is over, and the news of a new level need the room.</summary>
    public void HideWave() => wave.Transform.Parent!.SceneObject.Active = false;

    /// <param name="key">Null while the heroes strike, which needs no word.</param>
    public void ShowTurn(string? key, Colour colour)
    {
        if (key == turnKey) return;
        turnKey = key;
        turn.Transform.Parent!.SceneObject.Active = key is not null;
        turn.Value = GameText.Of(key);
        turn.Colour = colour;
    }

    public void ShowHealth(Fighter fighter, int health)
    {
        if (fighter != boss) return;
        if (health == 0) bossPanel.FadeTo(0, 0.2f).After(0.2f);
        bossHealth.Glide(Gauge.Share(health, fighter.Card.Health));
        bossName.Value = $"{GameText.Of(fighter.Card.Looks.Name)}  {NumHelper.ToNumberString(health)}";
    }

    /// <summary>The chests of a win are spread over all sleepwalkers; the share of one who lies down flies to the counter.</summary>
    public void CountFallen(Vector2 point, MatchEffectManager effects)
    {
        var foes = start.Waves.Sum(each => each.Count);
        var before = start.Chests * fallen / foes;
        var found = start.Chests * ++fallen / foes;
        if (found == before) return;
        effects.Throw(chestIcon.Sprite, point, chestIcon.Transform.WorldPosition, 0.7f, () =>
        {
            chests.Value = $"{found}";
            chestIcon.Transform.Bump(1.5f);
        });
    }

    public void ShowNote(string title, string text, float seconds = 3.5f)
    {
        noteTitle.Value = title;
        noteText.Value = text;
        note.Flash(seconds);
    }

    public void HideNote()
    {
        Tweens.Kill(note);
        note.FadeTo(0, 0.1f);
    }

    public void ShowBanner(string words, float seconds)
    {
        HideNote();
        bannerText.Value = words;
        banner.Flash(seconds);
        banner.Transform.ScaleTo(1, 0.3f).From(new(0.4f)).Eased(Ease.OutBack);
    }

    public void ShowCutIn(FighterCard hero, string skill)
    {
        HideNote();
        band.Colour = ColourOf(hero.Element);
        cutInPortrait.Sprite = GameIcon.Of(IconType.HeroIcon, hero.Looks.Portrait);
        cutInName.Value = skill;
        cutIn.Flash(0.75f);
        Tweens.Kill(cutInWords);
        cutInWords.MoveLocal(default, 0.9f).From(new(-500, -26)).Eased(Ease.OutExponential);
    }
}
