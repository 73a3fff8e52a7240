namespace Tessaroon.Client;

/// <summary>The portraits of the team, in the order of their positions.</summary>
internal sealed class TeamRow
{
    private readonly List<HeroButton> buttons = [];

    public TeamRow(SceneObject root, Fight fight, Action<Fighter> tapped)
    {
        foreach (var (index, slot) in root.Transform.Children.ToArray().Index())
        {
            var hero = fight.Heroes.FirstOrDefault(each => each.Place == index + 1);
            slot.SceneObject.Active = hero is not null;
            if (hero is not null) buttons.Add(new(slot.SceneObject, fight, hero, tapped));
        }
    }

    /// <summary>The bar that a token of this element flies to. Several heroes of one element take turns; null if none is awake.</summary>
    public Transform? BarFor(int element, int turn)
    {
        var takers = buttons.FindAll(button => button.IsAwake && button.Hero.Card.Element == element);
        return takers.Count == 0 ? null : takers[turn % takers.Count].Bar;
    }

    public void ShowCharge(Fighter hero, int charge) => Of(hero).ShowCharge(charge);

    public void ShowAwake(Fighter hero, bool isAwake) => Of(hero).IsAwake = isAwake;

    public void ShowReadiness() => buttons.ForEach(button => button.ShowReadiness());

    public void Rest(Fighter hero) => Of(hero).Rest();

    public void Rest() => buttons.ForEach(button => button.Rest());

    /// <summary>Marks the heroes whom an item would help; null ends that.</summary>
    public void Offer(Predicate<Fighter>? helps) => buttons.ForEach(button => button.IsOffered = helps?.Invoke(button.Hero));

    public void Animate() => buttons.ForEach(button => button.Animate());

    private HeroButton Of(Fighter hero) => buttons.Find(button => button.Hero == hero)!;
}
