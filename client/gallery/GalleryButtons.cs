/*
 * Tries out buttons, badges and text fields. The constructor boots the game's managers, sets the
 * badge counts and binds the page, and only then wires each panel through the bound fields. The
 * badge buttons change counts in the shared RedDotManager and leave the drawing of them to others.
 * The open toggle passes its state to the buttons of the press panel.
 */
namespace Tessaroon.Client;

/// <summary>Buttons that press, sound, grey out and repeat, badges that count, and fields with a limit.</summary>
public sealed class GalleryButtons
{
    private const string Panels = "Window/List/Viewport/Content/";
    private const int Everything = 1;

    [Child(Panels + "Press")] private readonly SceneObject pressPanel = null!;
    [Child(Panels + "Press/Note")] private readonly Text heard = null!;
    [Child(Panels + "Press/Open")] private readonly Toggle open = null!;
    [Child(Panels + "Badges/Mail")] private readonly GameButton mail = null!;
    [Child(Panels + "Badges/Bag")] private readonly GameButton bag = null!;
    [Child(Panels + "Badges/All")] private readonly GameButton all = null!;
    [Child(Panels + "Badges/More")] private readonly UIButton more = null!;
    [Child(Panels + "Fields/Name")] private readonly ValidateInput name = null!;
    [Child(Panels + "Fields/Note")] private readonly Text left = null!;
    [Child(Panels + "Fields/Call")] private readonly InputFieldSubmit call = null!;
    [Child(Panels + "Fields/Echo/Text")] private readonly Text echo = null!;

    private GalleryButtons(SceneContext scene)
    {
        scene.Boot();
        PlayerModel.Instance.SetSoundSetting(true);
        // Puts mail and bag in one group, with 3 and 12 as their first counts.
        Badges.AddGroup(Everything, [RedDotType.Email, RedDotType.Bag]);
        Badges.SetPoint(RedDotType.Email, 3);
        Badges.SetPoint(RedDotType.Bag, 12);
        scene.Show("Gallery/Buttons").Bind(this);
        foreach (var button in pressPanel.GetAllBelow<GameButton>()) Wire(button);
        WireBadges();
        WireFields();
    }

    private static RedDotManager Badges => RedDotManager.Instance;

    [Scene("gallery/buttons", Icon = "icons/Bell", Rank = 13)]
    public static void Show(SceneContext scene) => _ = new GalleryButtons(scene);

    private static void AddLetter() => Badges.SetPoint(RedDotType.Email, 1, RedDotManager.Add);

    private void Wire(GameButton button)
    {
        button.Clicked += () => heard.Value = $"{button.Name}!";
        button.onUnEnableClick += () => heard.Value = "Sorry, closed for a nap";
        // Only a button that is enabled now follows the toggle. One that starts disabled is never
        // switched on by it, and so keeps giving the closed answer.
        if (button.IsButtonEnable) open.Changed += button.SetButtonEnable;
    }

    private void WireBadges()
    {
        mail.Clicked += () => Badges.SetPoint(RedDotType.Email, 1, RedDotManager.Subtract);
        bag.Clicked += () => Badges.SetPoint(RedDotType.Bag, 1, RedDotManager.Subtract);
        all.Clicked += Badges.Clear;
        more.Repeat(AddLetter);
    }

    private void WireFields()
    {
        // The limit is read at each call, so the note follows a later change of it.
        name.OnCharactersLeft = (used, _) => left.Value = $"{used} of {name.m_LimitLength}";
        name.SetLimitLength(16);
        // Escaping shows typed markup as plain words instead of applying it. The field is then
        // emptied for the next line.
        call.onSubmit += words => (echo.Value, call.Get<TextInput>()!.Value) = (Markup.Escape(words), "");
    }
}
