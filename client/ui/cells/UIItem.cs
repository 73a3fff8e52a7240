namespace Tessaroon.Client;

/// <summary>The base of the cells in a list of rewards: picture, stars, count and name, a flash and a way to appear.</summary>
public abstract class UIItem
{
    private const string RevealClip = "Reveal";

    [Child("Rect_Efeect1")] private readonly ClipPlayer animation = null!;
    [Child("Rect_Efeect1/Face")] private readonly RewardFace face = null!;
    [Child("Rect_Efeect1/Image_ItemIcon1")] private readonly Image flash = null!;
    [Child("Rect_Efeect1/Chosen")] private readonly SceneObject chosen = null!;
    [Child("Rect_Efeect2")] private readonly UTweenAlpha fade = null!;
    [Child("Rect_Efeect2/StarContent")] private readonly Transform stars = null!;
    [Child("Rect_Efeect2/Text_Num")] private readonly Text count = null!;
    [Child("Rect_Efeect2/Text_Name")] private readonly Text name = null!;
    [Child("GameButton_Bg")] private readonly GameButton button = null!;

    public SceneObject Go { get; private set; } = null!;

    /// <summary>Null while the cell is hidden for want of a row.</summary>
    public RewardLook? Look { get; private set; }

    public RootType Kind { get; private set; }
    public int Id { get; private set; }
    public long Num { get; private set; }

    /// <summary>A white ring around the cell.</summary>
    public bool IsMarked { get => chosen.Active; set => chosen.Active = value; }

    protected Vector2 Position => button.Transform.WorldPosition;

    /// <summary>The filled cell of a reward's kind, or null if no cell shows that kind.</summary>
    public static UIItem? Create(RootType kind, int id, long num, SceneObject parent, SceneObject template, bool showEffect = true)
    {
        return kind switch
        {
            RootType.RESOURCE or RootType.Qorb => Make<TokenUIItem>(cell => cell.FillData(id, num, showEffect, kind == RootType.Qorb)),
            RootType.HERO or RootType.NFTHero => Make<HeroUIItem>(cell => cell.FillData(id, num, showEffect, kind == RootType.NFTHero)),
            RootType.ITEM => Make<MatetialUIItem>(cell => cell.FillData(id, num, showEffect)),
            RootType.TROOP => Make<TroopUIItem>(cell => cell.FillData(id, num, showEffect)),
            RootType.HEADICON => Make<AvatarUIItem>(cell => cell.FillData(id, num, showEffect)),
            RootType.ARTIFACT => Make<ArtifactUIItem>(cell => cell.FillData(id, num, showEffect)),
            RootType.ExpItem => Make<ExpUIItem>(cell => cell.FillData(id, num, showEffect)),
            RootType.Zombie => Make<ZombieUIItem>(cell => cell.FillData(id, num, showEffect)),
            _ => null,
        };

        T Make<T>(Action<T> fill) where T : UIItem, new()
        {
            var cell = new T();
            cell.Init(parent, template);
            fill(cell);
            return cell;
        }
    }

    public void Init(SceneObject? parent, SceneObject template)
    {
        Go = UIHelper.AddChild(parent, template);
        Go.Active = true;
        Go.Bind(this);
        button.Clicked += OnClickButtonBg;
    }

    /// <summary>The white flash, which fades within a second.</summary>
    public void FillData() => flash.FadeTo(0, 1).From(1);

    public void StartAnimation()
    {
        animation.Enabled = true;
        fade.Enabled = true;
        animation.Play(RevealClip);
        fade.Play(resetToBeginning: true);
    }

    /// <summary>Leaves the cell as it is when it has appeared.</summary>
    [Uncalled]
    public void StopAnimation()
    {
        if (animation.Find(RevealClip) is { } clip) animation.Show(RevealClip, clip.Length);
        fade.ResetToEnd();
        animation.Enabled = false;
        fade.Enabled = false;
    }

    [Uncalled]
    public void DestroySelf() => Go.DestroyNow();

    protected virtual void OnClickButtonBg() => RewardDetails.Show(Kind, Id, Num, Position, PageTipType.Inventory);

    /// <param name="amount">What the count shows; null shows none.</param>
    protected void Fill(RootType kind, int id, long num, bool showEffect, object? amount)
    {
        Kind = kind;
        Id = id;
        Num = num;
        Show(RewardLook.Of(kind, id), num == 0 ? null : amount);
        if (showEffect) FillData();
    }

    protected void Show(RewardLook? look, object? amount)
    {
        Look = look;
        Go.Active = look is not null;
        if (look is not { } shown) return;
        face.Show(shown);
        RewardFace.ShowStars(stars, shown.Stars);
        name.Value = shown.Name;
        if (amount is long number) amount = NumHelper.ToNumberString(number);
        count.Value = amount is null ? "" : GameText.Of("raids_rank_panel_desc_007", amount);
    }
}
