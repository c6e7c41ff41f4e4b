namespace Lumaren.Game;

// The little screen and the blanket tell from afar how it is with a bed.
public sealed partial class DevicesBed
{
    private BedState? _state;

    private void Show(BedState state)
    {
        if (_state == state)
        {
            return;
        }
        _state = state;
        Log.Info($"Bed {Id_Devices}: {state}.");
        if (Look.Part("beams") is { } beams)
        {
            // The lamp of an emergency turns until somebody treats the patient.
            beams.Active = state == BedState.Taken;
        }
        Look.Show("screen", state switch
        {
            BedState.Free => "stations/bed-screen-heart",
            BedState.Away => "stations/bed-screen-dots",
            BedState.Dirty => "stations/bed-screen-dirty",
            _ => "stations/bed-screen-pulse",
        });
        Look.Show("blanket", state switch
        {
            BedState.Treated => "stations/bed-blanket-warm",
            BedState.Away => "stations/bed-blanket-open",
            BedState.Dirty => "stations/bed-blanket-dirty",
            _ => "stations/bed-blanket-clean",
        });
        Look.Show("cover", state switch
        {
            BedState.Treated => "stations2/bed-cover-warm",
            BedState.Away => "stations2/bed-cover-open",
            BedState.Dirty => "stations2/bed-cover-dirty",
            _ => "stations2/bed-cover-clean",
        });
    }
}
