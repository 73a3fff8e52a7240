namespace Tessaroon.Client;

/// <summary>Name, description, banner and terms of an alliance: the form for founding one and for its settings.</summary>
internal sealed class AllianceForm
{
    [Child("Rect_Name")] private readonly SceneObject nameField = null!;
    [Child("Rect_Desc")] private readonly SceneObject descField = null!;
    [Child("Rect_Banner/Pattern")] private readonly SceneObject clothRow = null!;
    [Child("Rect_Banner/Symbol")] private readonly SceneObject signRow = null!;
    [Child("Rect_Banner/IconBg")] private readonly AllianceBanner banner = null!;
    [Child("Rect_Setting/Items/Item1/Image/Text")] private readonly Text typeText = null!;
    [Child("Rect_Setting/Items/Item2/Image/Text")] private readonly Text requiredTrophiesText = null!;
    [Child("Rect_Setting/Items/Item3/Image/Text")] private readonly Text languageText = null!;
    [Child("Rect_Setting/Items/Item3/Image/Icon")] private readonly Image languageImage = null!;

    private readonly CountedField name, desc;
    private readonly BannerPicker cloths, signs;
    private AllianceChoices chosen = AllianceChoices.ForNew();

    public AllianceForm(SceneObject root)
    {
        root.Bind(this);
        name = new(nameField);
        desc = new(descField);
        cloths = new(clothRow, Model.AllianceIconBgList, id => Choose(chosen with { Cloth = id }));
        signs = new(signRow, Model.AllianceIconList, id => Choose(chosen with { Sign = id }));
        OnStep("Item1", _ => chosen with { NeedsRequest = !chosen.NeedsRequest });
        OnStep("Item2", step => chosen with { Trophies = NextTrophies(step) });
        OnStep("Item3", step => chosen with { Language = NextLanguage(step) });

        void OnStep(string row, Func<int, AllianceChoices> stepped)
        {
            root.Find<GameButton>($"Rect_Setting/Items/{row}/LeftButton")!.Clicked += () => Choose(stepped(-1));
            root.Find<GameButton>($"Rect_Setting/Items/{row}/RightButton")!.Clicked += () => Choose(stepped(1));
        }
    }

    public AllianceChoices Choices => chosen with { Name = name.Value, Desc = desc.Value };

    private static AllianceModel Model => AllianceModel.Instance;

    public void Show(AllianceChoices choices)
    {
        name.Show(choices.Name, Model.AllianceNameMaxLength);
        desc.Show(choices.Desc, Model.AllianceDescMaxLength);
        Choose(choices);
        Refresh();
    }

    /// <summary>When the form comes into view.</summary>
    public void Refresh()
    {
        cloths.Show(Model.GetAllianceIconBgIndex(chosen.Cloth));
        signs.Show(Model.GetAllianceIconIndex(chosen.Sign));
    }

    /// <summary>False for a name that is too short; the player has then been told.</summary>
    public bool CheckName()
    {
        var isLongEnough = NameRules.Width(name.Value.Trim()) >= Model.AllianceNameMinLength;
        if (!isLongEnough) AllianceNotificationModel.Instance.Tell(GameText.Of("alliance_name_erroe_desc_001"));
        return isLongEnough;
    }

    private void Choose(AllianceChoices choices)
    {
        chosen = choices;
        banner.Show(chosen.Cloth, chosen.Sign);
        typeText.Value = Model.GetAllianceTypeString(chosen.NeedsRequest ? AllianceType.InviteOnly : AllianceType.Open);
        requiredTrophiesText.Value = NumHelper.ToNumberString(chosen.Trophies);

        var language = ConfAllianceLanguage.Get(chosen.Language);
        languageText.Value = GameText.Of(language?.language);
        languageImage.SetSprite(IconType.CountryIcon, language?.flag);
    }

    private int NextTrophies(int step) => (chosen.Trophies + step * Model.RequiredUnitTrophies) switch
    {
        var next when next < Model.RequiredMinTrophies => Model.RequiredMaxTrophies,
        var next when next > Model.RequiredMaxTrophies => Model.RequiredMinTrophies,
        var next => next,
    };

    private int NextLanguage(int step)
    {
        var languages = ConfAllianceLanguage.array;
        if (languages.Count == 0) return chosen.Language;

        var index = Math.Max(Model.GetAllianceLanguageIndex(chosen.Language), 0);
        return languages[(index + step + languages.Count) % languages.Count].sn;
    }
}
