namespace Tessaroon.Client;

/// <summary>A resource that a fight has brought: its count runs up, and a bar shows the player's store filling with it.</summary>
public abstract class ResultToken : Component
{
    public static readonly Colour grayColor = Colour.FromBytes(126, 126, 126);

    public Image Image_Icon = null!;
    public Text Text_Nums = null!;
    public string CountFormat = "x{0}";

    /// <summary>Shows the level that the bar of the experience runs through.</summary>
    public Text? Text_Level;

    /// <summary>What a win was to bring. Less of it means that the store had no room.</summary>
    public long Promised;

    [Child(".")] private readonly GameButton GameButton_Tips = null!;
    [Child("Bar")] private readonly Slider Slider_Tok = null!;

    /// <summary>Below the bar.</summary>
    [Child("Bar/Text")] private readonly Text Text_Share = null!;

    /// <summary>Takes the place of the bar when the store is full.</summary>
    [Child("Full")] protected readonly SceneObject Rect_Full = null!;

    /// <summary>How much of the amount the count has come to.</summary>
    private long counted;

    protected long tokennum { get; private set; }

    /// <summary>The bar has not come to the player's level yet.</summary>
    protected bool IsInLevelBefore { get; private set; }

    protected TokenKind? Kind { get; private set; }

    protected Sequence mScoreSequence => field ??= new(this);

    private static PlayerModel Player => PlayerModel.Instance;

    /// <summary>Sets the bar to where it stood when so much of the amount had arrived. The player has all of it already.</summary>
    public void setSliderEffect(long value)
    {
        if (Kind?.Stock is not { } stock) return;
        var (have, most) = stock(Player);
        var shown = have + value - tokennum;
        if (Kind == TokenKind.Exp) ShowExperience(shown, most, value);
        else if (IsCut(have, most)) ShowFull();
        else ShowBar(shown, most);
    }

    /// <summary>After the player's resources have changed.</summary>
    public void Refresh() => setSliderEffect(counted);

    protected override void OnAwake() => GameButton_Tips.Clicked += () =>
        SignTip.ShowResource(Transform, Kind?.Resource ?? 0, HelpPlace.FightResult);

    protected override void OnDisable() => StopSound();

    protected static void StopSound()
    {
        if (!SoundManager.InstanceNull) SoundManager.Instance.StopSound(SoundType.MUSIC_Xp);
    }

    /// <param name="seconds">How long the count runs; with 0 it stands at once.</param>
    protected void Show(string iconName, TokenKind? kind, long num, float seconds)
    {
        Kind = kind;
        tokennum = num;
        Rect_Full.Active = false;
        Image_Icon.Colour = Colour.White;
        Image_Icon.SetSprite(IconType.Token, iconName);
        Slider_Tok.SceneObject.Active = kind?.Stock is not null;
        ShowCount(seconds > 0 ? 0 : num);
        if (seconds > 0) Count(0, num, seconds);
    }

    protected void Count(long from, long to, float seconds) => mScoreSequence.Append(Tweens.Counter(this, from, to, seconds, value =>
    {
        ShowCount(value);
        if (!Ticks) return;
        if (value == to) StopSound();
        else SoundManager.Instance.PlaySound(SoundType.MUSIC_Xp, SoundPlayType.Skip);
    }));

    /// <summary>Whether this count is the one that is heard.</summary>
    protected abstract bool Ticks { get; }

    /// <summary>Whether the store had no room for all of it.</summary>
    protected virtual bool IsCut(long have, long most) => have >= most && (tokennum == 0 || tokennum < Promised);

    private void ShowCount(long value)
    {
        counted = value;
        Text_Nums.Value = string.Format(null, CountFormat, NumHelper.ToNumberString(value));
        setSliderEffect(value);
    }

    private void ShowExperience(long shown, long most, long value)
    {
        // A part of the amount may have filled up the level before this one.
        var before = shown < 0 ? ConfHuman.Get(Player.Level - 1) : null;
        IsInLevelBefore = before is not null;
        Text_Level?.Value = NumHelper.ToNumberString(before?.sn ?? Player.Level);
        if (before is not null) ShowBar(before.exp + shown, before.exp);
        else if (shown >= most) ShowBar(ConfHuman.Get(Player.Level + 1) is null ? most : tokennum - value, Player.NextMaxExp);
        else ShowBar(shown, most);
    }

    private void ShowBar(long amount, long most)
    {
        amount = Math.Max(0, amount);
        Slider_Tok.Value = most > 0 ? (float)amount / most : 0;
        var share = GameText.Of("percent", (int)(Slider_Tok.Value * 100));

        // "100% full" would touch the words of the next cell.
        Text_Share.Value = Kind == TokenKind.Exp ? $"{NumHelper.ToNumberString(amount)}/{NumHelper.ToNumberString(most)}"
            : Slider_Tok.Value >= 1 ? share
            : GameText.Of("result_store_share", share);
    }

    private void ShowFull()
    {
        Slider_Tok.SceneObject.Active = false;
        Rect_Full.Active = true;
        Image_Icon.Colour = Text_Nums.Colour = grayColor;
    }
}
