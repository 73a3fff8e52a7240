namespace Tessaroon.Client;

/// <summary>The base of the small cells that show a <see cref="ReqBaseData"/> and explain it at a tap.</summary>
public abstract class SmallCell : Component
{
    [Child("Face")] public readonly RewardFace Face = null!;
    [Child("Text_Nums")] public readonly Text Text_Nums = null!;

    private ReqBaseData? Data { get; set; }

    protected void Show(ReqBaseData data)
    {
        Data = data;
        Face.Show(RewardLook.Of(data));
    }

    protected abstract void Explain(ReqBaseData data, Vector2 position);

    protected override void OnAwake() => Get<GameButton>()?.Clicked += () =>
    {
        if (Data is not null) Explain(Data, Transform.WorldPosition);
    };
}
