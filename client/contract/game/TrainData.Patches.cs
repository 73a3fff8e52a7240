/*
 * Exposes the formula's number, the state as an enum and the affordable count, and passes state
 * changes on to Change.
 */
namespace Tessaroon.Client;

public sealed partial class TrainData
{
    public int Id => Formula.Sn;
    public TrainState TrainState => (TrainState)State;

    public int CanTrainNum => Affordable;

    /// <inheritdoc cref="WorkshopLedger.Change"/>
    public void ChangeTrainData(int state) => Change(state);
}
