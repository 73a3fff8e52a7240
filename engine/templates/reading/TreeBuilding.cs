/*
 * Turns an unfolded element tree into scene objects in two passes. Make goes down the tree,
 * creates each object with its place, layer and components, and notes it in a shared list; Fill
 * then walks that list and sets members and text. The split matters because a member may name an
 * object that stands later in the tree. Mistakes are caught by the Guard of the place they belong
 * to, so the rest of the template is still built. A flag travels from the first pass to the second
 * and keeps one missing component from causing follow-up complaints.
 */
namespace Tessaroon.Engine;

/// <summary>Makes the objects of an unfolded template: first the tree, then the members, which may point anywhere in it.</summary>
internal sealed class TreeBuilding(ViewTheme theme, IAssetSource source)
{
    private const string Plain = "Object", Include = "Include";

    private static readonly string[] ObjectWords = ["active", "tag", "layer"], TransformWords = ["scale", "rotation"];
    /// <summary>
    /// These serve only as suggestions when an attribute is unknown; which object takes a setting
    /// is decided in Fill.
    /// </summary>
    private static readonly string[] Words = ["name", "with", "if", "unless", .. ObjectWords, .. TransformWords, .. Placement.Words];

    /// <summary>
    /// In the order of making, parents before children. It is not emptied, so one instance builds
    /// one tree.
    /// </summary>
    private readonly List<(Element Element, SceneObject Made, bool Whole)> objects = [];

    public SceneObject Build(Element root)
    {
        var tree = Make(root, null);
        foreach (var (element, made, whole) in objects) Fill(element, made, whole);
        return tree;
    }

    /// <summary>
    /// A component of a derived class counts too, and the first match wins. An unknown class name
    /// gives null, so callers can skip what Add has already reported.
    /// </summary>
    private static Component? Existing(SceneObject owner, string className) =>
        GameTypes.Components.TryGetValue(className, out var type) ? Array.Find(owner.Components.ToArray(), type.IsInstanceOfType) : null;

    /// <summary>The components that a setting speaks of.</summary>
    private static IEnumerable<(string ClassName, Place Place)> Mentioned(Setting setting) => setting switch
    {
        { Name: "with", Body: { } body } => body.Children.Select(child => (child.Tag, child.Place)),
        { Name: "with" } => Numbers.Words(setting.Value).Select(name => (name, setting.Place)),
        _ => setting.Name.Split('.') is [var className, _] ? [(className, setting.Place)] : [],
    };

    /// <summary>
    /// Reuses a keyed text that is already there. If there is none and the game has no such type,
    /// nothing happens.
    /// </summary>
    private static void GiveKey(SceneObject owner, string key)
    {
        if (owner.Get<IKeyedText>() is null && GameTypes.KeyedText is { } type) owner.Add((Component)Activator.CreateInstance(type)!);
        owner.Get<IKeyedText>()?.Key = key;
    }

    /// <summary>
    /// The layer, the parent and the components must be settled before the children are made, since
    /// these take over the layer.
    /// </summary>
    private SceneObject Make(Element element, Transform? parent)
    {
        // A copy that fails leaves null, and an empty object takes its place so that the children
        // still have a parent.
        var included = element.Tag == Include ? CopyOf(element) : null;
        var made = included ?? SceneObject.OffStage(element.Name);
        made.Name = element["name"] ?? made.Name.Replace(SceneObject.CopySuffix, "");
        if (parent is not null)
        {
            made.Layer = parent.SceneObject.Layer;
            made.Transform.SetParent(parent);
        }

        // Overrides the layer taken from the parent, and does so here because the children copy
        // it: with layer="5" they start on 5 as well. Text that is no number is left to Fill.
        if (int.TryParse(element["layer"], out var layer)) made.Layer = layer;
        if (included is null) element.Placement.Apply(made.Transform, NaturalShape(element));
        else if (element.Placement.IsSaid) element.Placement.Apply(made.Transform, (made.Transform.Size, made.Transform.Pivot));
        // Attaches the component of the tag first, so that a later mention of the same class finds
        // it and adds no second one.
        var whole = element.Tag == Include ? included is not null : element.Tag == Plain || Add(made, element.Tag, element.Place);
        // The operator &= evaluates its right side even when whole is already false, so the
        // remaining components are still added.
        foreach (var (className, place) in element.Settings.SelectMany(Mentioned).DistinctBy(each => each.ClassName))
            whole &= Existing(made, className) is not null || Add(made, className, place);

        objects.Add((element, made, whole));
        foreach (var child in element.Children) Make(child, made.Transform);
        return made;
    }

    /// <summary>
    /// Drops the "template" setting once it is read, because Fill would otherwise look for a member
    /// of that name.
    /// </summary>
    private SceneObject? CopyOf(Element include)
    {
        SceneObject? copy = null;
        include.Place.Guard(() =>
            copy = ((SceneObject)new Values(theme, source).Asset(include.Need("template"), AssetKind.Template)).CopyOffStage());
        include.Settings.RemoveAll(setting => setting.Name == "template");
        return copy;
    }

    /// <summary>
    /// Loads the picture only when the placement lacks a size. The last "sprite" setting counts, as
    /// it does in Fill, where later settings overwrite earlier ones. Without a picture the shape is
    /// 100 by 100 with its pivot in the middle.
    /// </summary>
    private (Vector2 Size, Vector2 Pivot) NaturalShape(Element element)
    {
        Sprite? sprite = null;
        if (element.Placement.LacksSize && element.Settings.FindLast(setting => setting.Name == "sprite") is { } picture)
            picture.Place.Guard(() => sprite = (Sprite?)new Values(theme, source).Read(typeof(Sprite), picture.Value));
        return (sprite?.Size ?? new(100), sprite?.Pivot ?? new(0.5f));
    }

    private bool Add(SceneObject owner, string className, Place place) => place.Guard(() =>
    {
        var type = GameTypes.Components.GetValueOrDefault(className) ?? throw ContentError.Unknown("component or piece", className,
            [.. GameTypes.Components.Keys, .. theme.Pieces.Keys, Plain, Include, "Repeat", "Change", "Slot"]);
        // Refuses a second graphic on one object, whether the first came from the tag, a mention
        // or an included copy.
        if (owner.Get<Graphic>() is { } shown && type.IsSubclassOf(typeof(Graphic)))
            throw new ContentError($"An object shows one thing, and this one has its {shown.GetType().Name}: make the {className} a child");
        owner.Attach((Component)Activator.CreateInstance(type)!);
    });

    /// <param name="whole">False when a component could not be made: what was meant for it is then no further mistake.</param>
    private void Fill(Element element, SceneObject made, bool whole)
    {
        // Paths in values start from this object, which works because the whole tree exists by
        // now.
        var records = new Records(new Values(theme, source, made), made);
        var components = made.Components.ToArray();
        // Each setting has its own guard, so a wrong one does not stop those after it.
        foreach (var setting in element.Settings) setting.Place.Guard(() => Apply(setting));
        foreach (var component in components.OfType<INamesThings>()) element.Place.Guard(() => component.CheckNames(made));
        if (element.Text == "" || !whole) return;
        // The text goes to the first component with a member for it. The list of settings is empty
        // because the loop above has applied them.
        element.Place.Guard(() => records.Fill(
            Array.Find(components, each => Records.TextMember(each.GetType()) is not null)
                ?? throw new ContentError($"'{made.Name}' takes no text"),
            element,
            []));
        if (element.Text is ['@', _, ..] && !element.Text.Contains(' ') && made.Get<Text>() is not null) GiveKey(made, element.Text[1..]);

        void Apply(Setting setting)
        {
            if (setting.Name == "with")
            {
                // The short form, a list of names, has no body and needs nothing here, since Make
                // has added the components.
                foreach (var child in setting.Body?.Children ?? [])
                {
                    if (Existing(made, child.Tag) is { } component)
                        records.Fill(component, child, Records.SettingsOf(component.GetType(), child));
                }
            }
            else if (setting.Name.Split('.') is [var className, var member])
            {
                if (Existing(made, className) is { } component) records.Set(component, setting with { Name = member });
            }
            else if (setting.Name == "name")
            {
                return;
            }
            else if (GameTypes.Claims(element.Tag, setting.Name) && Existing(made, element.Tag) is { } own)
            {
                // Comes before the words of object and transform, so a component of the tag can
                // claim such a word for itself.
                records.Set(own, setting);
            }
            else if (ObjectWords.Contains(setting.Name))
            {
                records.Set(made, setting);
            }
            else if (TransformWords.Contains(setting.Name))
            {
                records.Set(made.Transform, setting);
            }
            else if (Array.Find(components, each => Member.Find(each.GetType(), setting.Name) is not null) is { } owner)
            {
                records.Set(owner, setting);
            }
            else if (whole)
            {
                // Reached only when all components were made; otherwise the attribute may belong
                // to the one that is missing.
                var members = components.SelectMany(each => Member.Of(each.GetType())).Select(each => Records.AsWritten(each.Name));
                throw ContentError.Unknown($"attribute of '{made.Name}' named", setting.Name,
                    [.. element.Parameters, .. members, .. Words]);
            }
        }
    }
}
