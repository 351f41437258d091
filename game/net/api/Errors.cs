// Hears why a call has failed. Nearly every call, repository and controller hands one on.
global using Errors = System.Action<System.Collections.Generic.IEnumerable<Zephan.Http.NubboResError>>;
