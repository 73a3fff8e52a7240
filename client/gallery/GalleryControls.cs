/*
 * Wires buttons, switches and fields so that each of them makes the cook say something. The
 * constructor binds the page first, then one method wires each panel. Nearly every handler ends in
 * Say, which changes the answer and plays the cook's cheer. The gem and letter counts live in
 * fields here, and the texts on the page only show them.
 */
namespace Tessaroon.Client;

/// <summary>Every widget, and a cook who answers each.</summary>
public sealed class GalleryControls
{
    private const string Panels = "Window/List/Viewport/Content/";
    private const int Price = 240;

    [Child("Window/Cook")] private readonly Figure cook = null!;
    [Child("Window/Answer/Text")] private readonly Text answer = null!;
    [Child(Panels + "Buttons/Row")] private readonly GameButton[] dishes = null!;
    [Child(Panels + "Buttons/Gems")] private readonly GameButton addGems = null!;
    [Child(Panels + "Buttons/Gems/Text")] private readonly Text gemCount = null!;
    [Child(Panels + "Buttons/Pay")] private readonly GameButton pay = null!;
    [Child(Panels + "Buttons/Cake")] private readonly GameButton cake = null!;
    [Child(Panels + "Buttons/Cake/Face/Icon")] private readonly SceneObject cakeLock = null!;
    [Child(Panels + "Buttons/Mail")] private readonly GameButton mail = null!;
    [Child(Panels + "Buttons/Mail/Badge/Text")] private readonly Text letterCount = null!;
    [Child(Panels + "Switches/Sunday")] private readonly Toggle sunday = null!;
    [Child(Panels + "Switches/Butter")] private readonly Toggle butter = null!;
    [Child(Panels + "Switches/Egg")] private readonly Toggle[] eggs = null!;
    [Child(Panels + "Switches/Minutes")] private readonly Slider minutes = null!;
    [Child(Panels + "Switches/Done")] private readonly Slider done = null!;
    [Child(Panels + "Switches/Done/Text")] private readonly Text doneText = null!;
    [Child(Panels + "Fields/Name")] private readonly TextInput city = null!;
    [Child(Panels + "Fields/Guests")] private readonly TextInput guests = null!;
    [Child(Panels + "Fields/Secret")] private readonly TextInput secret = null!;
    [Child(Panels + "Fields/Wishes")] private readonly TextInput wishes = null!;
    [Child(Panels + "Fields/Table")] private readonly DropDown table = null!;
    [Child(Panels + "Company/List/Viewport/Content")] private readonly GameButton[] company = null!;

    /// <summary>
    /// The true total, which runs ahead of the text while the counter is still moving.
    /// </summary>
    private long gems = 1250;
    private int letters = 3;

    private GalleryControls(SceneContext scene)
    {
        scene.Show("Gallery/Controls").Bind(this);
        WireButtons();
        WireSwitches();
        WireFields();
    }

    [Scene("gallery/controls", Icon = "icons/Hand", Rank = 7)]
    public static void Show(SceneContext scene) => _ = new GalleryControls(scene);

    private void WireButtons()
    {
        // Each handler keeps its own dish and takes the spoken name from the scene object, so
        // renaming an object changes the sentence.
        foreach (var dish in dishes) dish.Clicked += () => Say($"{dish.Name}, coming right up.");
        foreach (var guest in company) guest.Clicked += () => Say($"I shall lay a plate for {guest.Name}.");
        addGems.Clicked += () => AddGems(500, "Found them in the flour.");
        pay.Clicked += () => AddGems(-Price, "There is always a second helping.");
        cake.Clicked += () => Say("Cake for breakfast. I approve.");
        mail.Clicked += () =>
        {
            // Each click triples the count: 3, 9, 27, 81, then 243, which is shown as 99+. Cutting
            // it to 100 afterwards still shows 99+ on the next click and keeps the number from
            // growing until it overflows.
            letters *= 3;
            letterCount.Value = letters > 99 ? "99+" : $"{letters}";
            letters = Math.Min(letters, 100);
            Say("Ubo says that answering only makes it more.");
        };
    }

    private void WireSwitches()
    {
        sunday.Changed += on =>
        {
            // The lock is the opposite of the cake's state, so both must change together.
            cake.Interactable = on;
            cakeLock.Active = !on;
            Say(on ? "Sunday! The cake is unlocked." : "Monday, then. No cake.");
        };
        butter.Changed += on => Say(on ? "With butter. Of course." : "Without butter? Are you unwell?");
        foreach (var egg in eggs) egg.Changed += _ => Say($"One egg, {egg.Name.ToLowerInvariant()}.");
        minutes.Changed += value =>
        {
            // The progress bar takes a share of the slider's maximum, while its text shows the
            // minutes themselves.
            done.Value = value / minutes.Max;
            doneText.Value = $"{value} min";
            // The cases are tried in order: below 3 is raw, from 3 to just under 8 is right, and 8
            // or more is hard.
            Say(value switch { < 3 => "That egg is still asleep.", < 8 => "Just right.", _ => "Henk could build with that egg." });
        };
    }

    private void WireFields()
    {
        city.Changed += name => Say(name == "" ? "Every city needs a name." : $"Good morning, {name}!");
        // Accepts the digits 0 to 9 only. Digits of other scripts, signs and points are turned
        // away.
        guests.Validators += (_, character) => character.Value is >= '0' and <= '9';
        guests.Changed += count => Say(count == "" ? "Nobody? More for me." : $"{count} for breakfast. I need a bigger pan.");
        secret.Changed += _ => Say("I am not looking. It is butter, though.");
        wishes.Changed += _ => Say("Go on, I am writing it down.");
        // The event brings the number of the row, so the words are looked up in the options.
        table.Changed += row => Say($"{table.Options[row]}. A fine choice.");
    }

    private void AddGems(int amount, string words)
    {
        // A counter still running would write to the same text as the new one, so it is stopped
        // first.
        Tweens.Kill(gemCount);
        // Counts from the old total to the new one, so gems may change only after this line. A
        // second click during the count starts from the full earlier total, not from the number on
        // show: after 1,250 + 500 it starts at 1,750.
        Tweens.Counter(gemCount, gems, gems + amount, 0.5f, value => gemCount.Value = NumHelper.ToNumberString(value));
        gems += amount;
        // From 1,250 gems, the fifth payment leaves 50 and closes the button. Adding 500 opens it
        // again.
        pay.Interactable = gems >= Price;
        Say(words);
    }

    private void Say(string words)
    {
        // Fields such as the secret one give the same answer at each change. Stopping here keeps
        // the bubble and the cook from starting over every time.
        if (answer.Value == words) return;
        answer.Value = words;
        answer.Transform.Parent!.Pop();
        cook.Play("cheer", loops: false, then: "idle");
    }
}
