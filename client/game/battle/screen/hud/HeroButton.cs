namespace Tessaroon.Client;

/// <summary>A hero's portrait over the board, with his charge. It jumps while his skill is ready and of use, and says so if it is only ready.</summary>
internal sealed class HeroButton
{
    [Child("Card")] private readonly Transform card = null!;
    [Child("Card/Glow")] private readonly SceneObject glow = null!;
    [Child("Card/Ground")] private readonly Image ground = null!;
    [Child("Card/Portrait")] private readonly Image portrait = null!;
    [Child("Card/Frame")] private readonly Image frame = null!;
    [Child("Card/Sign/Element")] private readonly Image sign = null!;
    [Child("Card/Charge")] private readonly Slider charge = null!;
    [Child("Card/Chosen")] private readonly SceneObject chosen = null!;
    [Child("Card/Ready")] private readonly SceneObject ready = null!;
    [Child("Card/Full")] private readonly SceneObject full = null!;
    [Child("Card/Asleep")] private readonly SceneObject asleep = null!;

    private readonly Fight fight;
    private bool isFull;

    public HeroButton(SceneObject root, Fight fight, Fighter hero, Action<Fighter> tapped)
    {
        this.fight = fight;
        root.Bind(this);
        root.Get<GameButton>()!.Clicked += () => tapped(hero);
        Hero = hero;
        var element = ConfRelation.Get(hero.Card.Element);
        ground.Sprite = GameIcon.Of(IconType.HeroFrame, element?.avatarBg);
        frame.Sprite = GameIcon.Of(IconType.HeroFrame, element?.cardFrameImage);
        portrait.Sprite = GameIcon.Of(IconType.HeroIcon, hero.Card.Looks.Portrait);
        sign.Sprite = FightKit.SignOf(hero.Card.Element);
        charge.Value = hero.Charge / (float)hero.Card.Mana;
        IsAwake = hero.IsAwake;
    }

    public Fighter Hero { get; }

    public Transform Bar => charge.Transform;

    public bool IsAwake
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>Whether the chosen item would help him; null while none is chosen.</summary>
    public bool? IsOffered
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    private bool IsReady
    {
        get;
        set
        {
            if (value && !field) FightSound.Ready.Play();
            field = value;
            Refresh();
        }
    }

    public void ShowCharge(int points)
    {
        charge.Glide(points / (float)Hero.Card.Mana);
        if (points >= Hero.Card.Mana) ShowReadiness();
        else Rest();
    }

    public void ShowReadiness()
    {
        isFull = Hero.IsReady;
        IsReady = fight.IsSkillUseful(Hero);
    }

    public void Rest()
    {
        isFull = false;
        IsReady = false;
    }

    public void Animate() =>
        card.LocalPosition = new(0, chosen.Active ? 2 + (16 * Math.Abs(MathF.Sin((Time.Unscaled * 5) + Hero.Place))) : 0);

    private void Refresh()
    {
        ready.Active = glow.Active = IsReady && IsOffered is null;
        full.Active = isFull && !IsReady && IsOffered is null;
        chosen.Active = IsOffered ?? IsReady;
        asleep.Active = !IsAwake;
        var light = IsOffered == false ? Material.Bright(0.55f) : Material.Normal;
        ground.Material = portrait.Material = frame.Material = IsAwake ? light : Material.Grey;
    }
}
