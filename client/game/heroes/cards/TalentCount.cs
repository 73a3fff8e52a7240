namespace Tessaroon.Client;

/// <summary>The badge on a card that counts a hero's talents.</summary>
public sealed class TalentCount : Component
{
    [Child("Text")] private readonly Text Text_TalentLevel = null!;

    public void Show(HeroData hero)
    {
        var count = hero.DContractHero.talents.Count;
        SceneObject.Active = count > 0 && TalentModel.Instance.TalentSwitch;
        Text_TalentLevel.Value = HeroCardWords.Instance.Number(count);
    }
}
