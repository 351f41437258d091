namespace Server.Maintenance;

static class MaintenanceCall
{
    /// A run that wants maintenance switches trouble on: "/api/maintenance/is_maintenance=2002".
    [Answers("/api/maintenance/is_maintenance", Open = true)]
    static object IsMaintenance() => new { isMaintenance = false };
}
